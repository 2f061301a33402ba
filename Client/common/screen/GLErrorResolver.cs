/*
 * Listens to the engine's log for one exact line about a failed shader link, and answers it by
 * closing the connection and loading the relogon scene. The log handler only raises a flag,
 * because it may run on any thread; the routine started on awake polls that flag and does the
 * scene work itself. Once the third relogon is done the routine ends, and later failures change
 * nothing but the flag.
 */
namespace com.stonecrow.ember.utils;

/// <summary>Starts the game over from the logon when the graphics driver fails to link a shader, three times a run at most.</summary>
public sealed class GLErrorResolver : StagehandSingleton<GLErrorResolver>
{
    private const string LinkFailure = "-------- GLSL link failed, no info log provided.";
    private const int MostRelogons = 3;

    // Set on whichever thread writes to the log.
    private volatile bool m_isDetectedError;

    protected override void OnSingletonAwake()
    {
        EngineLog.Written += OnLog;
        StartRoutine(Watch());
    }

    protected override void OnSingletonDestroy() => EngineLog.Written -= OnLog;

    private void OnLog(LogKind kind, string line, string stackTrace)
    {
        // Failures logged while the relogon scene is active are left out, or that scene could
        // bring about its own reloading.
        if (line == LinkFailure && ClientContext.ActiveScene != VyrScene.Relogon)
            m_isDetectedError = true;
    }

    private IEnumerator Watch()
    {
        for (var count = 1; count <= MostRelogons; count++)
        {
            do
                yield return Yielders.ForSeconds1;
            while (!m_isDetectedError);
            Relogon(count);
            yield return Yielders.ForSeconds1;
            // Lowered only after a further second, so that more failures from the same moment do
            // not use up another of the three relogons.
            m_isDetectedError = false;
        }
    }

    private static void Relogon(int count)
    {
        SCDebug.Warning("GLErrorResolver::Relogon");
        if (ClientContext.ActiveNetworkConnector != null)
            ClientContext.ActiveNetworkConnector.Network?.Disconnect(NetworkDisconnectMode.WithExpectation);
        if (count > 1)
            SCDebug.Error("GLErrorResolver::Multiple relogon", new ClientEventPairList { { CEParamNameI.Count, count } });
        ApplicationUtils.LoadScene(VyrScene.Relogon);
    }
}
