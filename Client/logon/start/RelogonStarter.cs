/*
 * Drops the static state of the session that has gone, then loads the logon scene. OnCreated
 * empties the contexts, commands, events, scripts and sounds in one go; the routine it starts
 * yields before it does anything, so the unloading of assets comes after these clears. The other
 * component marks the scene as active and installs a collector that adds nothing to reports.
 */
namespace com.stonecrow.vyr.scenes.relogon;

/// <summary>Forgets the whole session, lets the memory go, and loads the logon.</summary>
public class RelogonStarter : SceneComponent
{
    private const float RestSeconds = 2;

    protected override void OnCreated()
    {
        SCDebug.Debug("Relogon scene is loaded");
        Clock.Scale = 1;
        StartRoutine(Relogon());
        ClientContext.ResourceManager!.Deinitialize();
        ClientContext.Clear();
        ClientLogonContext.LeaveScene();
        ClientLogonContext.Clear();
        ClientMainContext.Clear();
        ClientBattleLoadingContext.Clear();
        ClientBattleContext.Clear();
        CommonAnswer.RemoveAllCommand();
        EventManager.Clear();
        ClientContext.LoadingStatus.Start(ClientMainLoadingStatus.Start);
        LuaManager.Instance.Clear();
        AudioHelper.StopAll(0);
    }

    private static IEnumerator Relogon()
    {
        // Assets still held by the contexts would not count as unused, so the unloading waits
        // until OnCreated has finished.
        yield return null;
        Assets.UnloadUnused();
        yield return RoutineWait.Seconds(RestSeconds);
        ApplicationUtils.LoadScene(VyrScene.Logon);
    }
}

/// <summary>Error reports of this scene tell nothing of the one that has gone.</summary>
public class RelogonLoggerStartup : SceneComponent
{
    protected override void OnCreated()
    {
        ClientContext.ActiveScene = VyrScene.Relogon;
        EmberLogHandler.CollectOnThisThread(new RelogonInfoLogCollector());
    }
}

public class RelogonInfoLogCollector : AbstractEmberInfoLogCollector
{
    public override void Collect(ClientEventPairList contextInfo)
    {
    }
}
