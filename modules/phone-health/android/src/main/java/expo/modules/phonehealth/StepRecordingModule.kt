package expo.modules.phonehealth

import android.annotation.SuppressLint
import android.content.pm.PackageManager
import com.google.android.gms.common.ConnectionResult
import com.google.android.gms.common.GoogleApiAvailability
import com.google.android.gms.fitness.FitnessLocal
import com.google.android.gms.fitness.LocalRecordingClient
import com.google.android.gms.fitness.data.LocalDataType
import com.google.android.gms.fitness.data.LocalField
import com.google.android.gms.fitness.request.LocalDataReadRequest
import com.google.android.gms.tasks.Task
import com.google.android.gms.tasks.Tasks
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.TimeUnit
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.withContext

/** Hands Play services' step recording to the script, which decides everything, the permission included. */
@SuppressLint("MissingPermission")
class StepRecordingModule : Module() {
  private val context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  private val client
    get() = FitnessLocal.getLocalRecordingClient(context)

  override fun definition() = ModuleDefinition {
    Name("StepRecording")

    OnCreate { mendServerCalls() }

    AsyncFunction("isAvailable") Coroutine { ->
      val status = GoogleApiAvailability.getInstance().isGooglePlayServicesAvailable(
        context,
        LocalRecordingClient.LOCAL_RECORDING_CLIENT_MIN_VERSION_CODE
      )
      return@Coroutine status == ConnectionResult.SUCCESS
    }

    AsyncFunction("hasSensor") Coroutine { ->
      return@Coroutine context.packageManager.hasSystemFeature(PackageManager.FEATURE_SENSOR_STEP_COUNTER)
    }

    AsyncFunction("subscribe") Coroutine { ->
      finish(client.subscribe(LocalDataType.TYPE_STEP_COUNT_DELTA))
      return@Coroutine
    }

    AsyncFunction("unsubscribe") Coroutine { ->
      finish(client.unsubscribe(LocalDataType.TYPE_STEP_COUNT_DELTA))
      return@Coroutine
    }

    AsyncFunction("read") Coroutine { from: Double, to: Double, bucketMinutes: Int ->
      val request = LocalDataReadRequest.Builder()
        .aggregate(LocalDataType.TYPE_STEP_COUNT_DELTA)
        .bucketByTime(bucketMinutes, TimeUnit.MINUTES)
        .setTimeRange(from.toLong(), to.toLong(), TimeUnit.MILLISECONDS)
        .build()
      val answer = finish(client.readData(request))
      // A reading can fail by its status alone, beside an answer that looks like no steps.
      check(answer.status.isSuccess) { "The steps could not be read: ${answer.status}" }
      return@Coroutine answer.buckets.map { bucket ->
        val points = bucket.dataSets.flatMap { it.dataPoints }
        mapOf<String, Any>(
          "start" to bucket.getStartTime(TimeUnit.MILLISECONDS).toDouble(),
          "end" to bucket.getEndTime(TimeUnit.MILLISECONDS).toDouble(),
          "steps" to points.sumOf { it.getValue(LocalField.FIELD_STEPS).asInt() }
        )
      }
    }
  }

  private suspend fun <T> finish(task: Task<T>): T = withContext(Dispatchers.IO) { Tasks.await(task) }
}
