namespace com.stonecrow.vyr.scenes.logon;

/// <summary>Sets the client up, once in a run.</summary>
public class GameConfigurator : SceneComponent
{
    public static bool IsConfigured { get; private set; }

    public static void Initialize()
    {
        IsConfigured = true;
        VYRDebug.MainThread = Thread.CurrentThread;
        Thread.CurrentThread.Name ??= "Main";
        SCSystemInfo.Initialize();
        SCSystemInfo.Country = ZintraManager.GetTARNELChannelId();
        ClientContext.ClassInitiate();
        DeleteObsoleteFolder();
        LogSystemInfo();
    }

    protected override void OnCreated()
    {
        if (!IsConfigured)
            Initialize();
        // The logon gives what isn't stored its value by a rating of phones, in which every desktop is the weakest.
        if (!Preferences.Has(ClientConfiguration.Instance.PrefKeys.BattleGraphicsLevel))
            ClientContext.Quality.Save();
    }

    private static void DeleteObsoleteFolder()
    {
        var folder = ResourceHelper.GetPersistentDataPath(ResourceHelper.DataCachedResourcesPath);
        if (!Directory.Exists(folder))
            return;
        SCDebug.Info("Deleting obsolete directory: " + folder);
        FileTool.DeleteDirectory(folder, true);
    }

    private static void LogSystemInfo()
    {
        var info = new ClientEventPairList();
        StatisticsCollection.GetSystemInfo(info);
        SCDebug.Config("SystemInfo:\n" + string.Concat(info.Select(pair => pair.Key + "='" + pair.Value + "',\n")));
    }
}
