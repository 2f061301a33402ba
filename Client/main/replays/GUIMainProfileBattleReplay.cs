/*
 * Plays back a finished battle from its recorded file. StartReplay notes the time, then FindFile
 * asks the server for the file's address or reuses the one in m_url. StartLoadReplayFile downloads
 * it in a routine, Open checks the bytes, and Play enters the replay if its logic version is in
 * range. m_sendRequestTime marks that a start is under way, and m_handle holds the running
 * download with its waiting ring. ToClose resets both, whether the attempt succeeds, fails or is
 * cut short by the object being disabled.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Asks the server where a battle's replay lies, fetches it and starts it. Its object has to stay active meanwhile.</summary>
public sealed class GUIMainProfileBattleReplay : SceneComponent
{
    private const int CaptionText = 2122, DisabledText = 2123, SearchingText = 1954,
        FailedText = 1980, NotFoundText = 1981, ReplacedText = 2264, VersionText = 1983;
    private const int NoSide = -1;

    [FromTemplate(Optional = true)] private GUIButton? m_button;
    [FromTemplate(Optional = true)] private UILabel? m_label;

    private PublicBattleResults m_battleResults = null!;
    private LoaderHandle? m_handle;
    /// <summary>
    /// Belongs to m_battleResults and is reset whenever the battle changes. While it is set,
    /// playing the same battle again skips the request to the server.
    /// </summary>
    private string? m_url;
    /// <summary>
    /// Zero while nothing runs. Otherwise it holds the tick count at the start, which Play also
    /// hands to the map.
    /// </summary>
    private long m_sendRequestTime;
    private Action? m_onClick;

    /// <summary>
    /// Each read builds a new list, so Open can add entries to its own without changing another
    /// report.
    /// </summary>
    private ClientEventPairList Report => new()
    {
        { CEParamNameI.BattleId, m_battleResults.Id },
        { CEParamNameI.MissionId, m_battleResults.Description?.Id ?? -1 },
        { CEParamNameI.BattleType, m_battleResults.BattleType },
    };

    /// <param name="profileId">Through whose eyes the battle is seen; -1 for nobody's.</param>
    public void Initiate(PublicBattleResults battleResults, int profileId, Action? onClick)
    {
        // The component can be given another battle while a download runs. The old routine has to
        // stop, or it would go on to open its file under the new battle.
        ToClose();
        StopAllRoutines();
        bool isPlayable = battleResults is { ReplayAvailable: true, Description: not null };
        m_button.SetActive(isPlayable);
        if (battleResults is { ReplayAvailable: true, Description: null })
            SCDebug.Error("BattleReplay::battleResults.Description == null");
        if (!isPlayable)
            return;
        (m_battleResults, m_onClick, m_url) = (battleResults, onClick, null);
        if (m_label != null)
            m_label.Text = Texts.Get(CaptionText);
        ClientBattleContext.ReplaySideId = FindReplaySideId(battleResults, profileId);
    }

    public void OnButtonClick()
    {
        // Clicks are ignored from the start of an attempt until ToClose sets the time back to
        // zero.
        if (m_sendRequestTime == 0)
            StartReplay(m_battleResults);
    }

    public void OnDisabledButtonClick() => MainUI.Hint(Texts.Get(DisabledText));

    public void StartReplay(PublicBattleResults? battleResults)
    {
        if (LuaManager.Instance.HasRoomInHome("AlreadyInRoom2") || battleResults == null)
            return;
        ToClose();
        StopAllRoutines();
        m_onClick.SCSafeInvoke();
        // The same battle keeps its known address; another one drops it, so that FindFile asks
        // again.
        if (battleResults != m_battleResults)
            (m_battleResults, m_url) = (battleResults, null);
        LuaHelper.TrackCustomEventFlow("selfmessagetv", "play4", "1", battleResults.Id.ToString());
        if (MainUI.Map.SearchingPvp)
        {
            MainUI.Hint(Texts.Get(SearchingText));
            return;
        }
        // Set ahead of WithBundles, so a second click is already ignored while FindFile has yet to
        // be called. The search check above returns before this, which leaves the button usable.
        m_sendRequestTime = Utils.GetMilliTicks();
        MainUI.WithBundles(FindFile);
    }

    protected override void OnDisabled() => ToClose();

    /// <summary>
    /// Goes through the sides of all alliances and takes the first whose profile has this id. With
    /// profile ids 11, none and 25, a profileId of 25 gives the third side's SideId. The result is
    /// NoSide when nothing matches or when profileId itself is NoSide.
    /// </summary>
    private static int FindReplaySideId(PublicBattleResults results, int profileId) =>
        results.Alliances.SelectMany(alliance => alliance.Sides).FirstOrDefault(side => profileId != NoSide && side.Profile?.Id == profileId)?.SideId ?? NoSide;

    private static void OnUpdateAccept(GUIDialogWindowActionArgs answer)
    {
        if (answer.Result != GUIDialogWindowResult.Ok)
            return;
        if (ClientContext.UpdateClientInfo is { } update)
            DeviceInfo.OpenUrl(update.Url);
        else
            SCDebug.Error("BattleReplay::UpdateClientInfo == null");
    }

    private void FindFile()
    {
        if (m_url != null)
            StartLoadReplayFile(m_url);
        else
            MainUI.Ask<BattleReplayAnswer>(
                new BattleReplayRequest { BattleId = m_battleResults.Id }, MainUI.OptionalWithRing,
                OnMessageBattleReplayAnswerReceived, () => ToFailed(FailedText));
    }

    private void OnMessageBattleReplayAnswerReceived(BattleReplayAnswer answer)
    {
        // Only reported: the leftover handle doesn't stop the answer from being handled.
        if (m_handle != null)
            SCDebug.Error("BattleReplay::m_handle != null");
        if (!answer.Confirm)
        {
            SCDebug.Error("BattleReplay::The server rejected BattleReplayRequest", [.. Report, .. Status(answer)]);
            ToFailed(answer.Status == BattleReplayAnswer.STATUS_RESOURCE_NOT_FOUND ? NotFoundText : FailedText);
            return;
        }
        if (!UIHelper.IsWebAddress(answer.Url))
        {
            SCDebug.Error("BattleReplay::Could not get link to replay file", Report);
            ToFailed(FailedText);
            return;
        }
        // The dictionary is shared and would otherwise keep the skins of a replay seen earlier.
        // Skin ids without a meta are dropped by OfType, and an answer without skins leaves it
        // empty.
        ClientBattleContext.DicSkinMetas.Clear();
        foreach (var (profileId, skins) in answer.Skins ?? [])
            ClientBattleContext.DicSkinMetas[profileId] = [.. skins.Select(GUIDataUtil.GetSkinMetaById).OfType<SkinMeta>()];
        // The address is kept only here, after the checks, so a refused or malformed answer is
        // asked for anew next time.
        StartLoadReplayFile(m_url = answer.Url);

        static ClientEventPairList Status(ConfirmationMessage refusal) =>
            new() { { CEParamNameS.Status, DebugMessageHelper.ConfirmationStatusToString(refusal) } };
    }

    private void StartLoadReplayFile(string url)
    {
        SCDebug.Info($"BattleReplay::Start downloading the replay file: url='{url}'");
        var loader = new WWWResourceLoader(url, FileUtils.GetFileName(url), WWWResourceType.Binary, null)
        {
            DownloadingTimeout = ClientConfiguration.DownloadingResourceTimeout,
            DownloadingDurationInactivity = ClientConfiguration.DownloadingResourceDurationInactivity,
            IgnoreErrors = WWWResourceLoaderIgnoreErrors.DnsError,
        };
        // Stored before the routine starts, so that ToClose can release the ring and the loader
        // however the download ends.
        m_handle = new(MainUI.Screen.WaitingWindow.Show(null, GUIWaitingWindowOptions.None, GUIManagedWindowDepth.Normal, 0), loader);
        StartRoutine(Download(loader));
    }

    private IEnumerator Download(WWWResourceLoader loader)
    {
        yield return loader.LoadCoroutine();
        // Sent before the result is looked at, so failed downloads are reported as well as
        // successful ones.
        ResourceHelper.SendEventResourceDownloading(
            ClientMainContext.Network, null, loader.Url, loader.ShortUrl, FileUtils.GetRepositoryName(loader.Url), ResourceCategory.Replay, loader);
        if (loader.Result == WWWResourceDownloadingResult.Success)
            Open(loader.Bytes ?? []);
        else
            ToFailed(loader.Result == WWWResourceDownloadingResult.InternetProviderReplaceResource ? ReplacedText : FailedText);
    }

    private void Open(byte[] file)
    {
        // One list serves the whole attempt. Play adds the logic version to it, so an exception
        // thrown after that point is reported with the version too.
        var report = Report;
        report.Add(CEParamNameS.Url, m_url!);
        report.Add(CEParamNameI.Size, file.Length);
        if (file.Length == 0 || !ReplayFile.IsReadable(file))
        {
            SCDebug.Error(file.Length == 0 ? "BattleReplay::The replay file is empty" : "BattleReplay::The replay file is too long", report);
            ToFailed(FailedText);
            return;
        }
        // The catch covers Play as well as the reading of the version, so a failure while entering
        // the replay also ends in the failure message.
        try
        {
            Play(file, ReplayFile.ReadLogicVersion(new ClientByteBuffer(file)), report);
        }
        catch (Exception exception)
        {
            SCDebug.Exception("Unhandled exception while deserialize replay", report, exception);
            ToFailed(FailedText);
        }
    }

    private void Play(byte[] file, int version, ClientEventPairList report)
    {
        var versions = $"BattleReplay::replayLogicVersion={version}, VERSION_MIN={Battle.VERSION_MIN}, VERSION_CURR={Battle.VERSION_CURR}";
        // Read before ToClose, which sets the field to zero.
        long startTime = m_sendRequestTime;
        report.Add(CEParamNameI.LogicVersion, version);
        ToClose();
        // Both bounds are included. If they were 10 and 12, version 11 would play, while 9 and 13
        // would both get the update dialog, and only 9 would be logged as an error too.
        if (version is >= Battle.VERSION_MIN and <= Battle.VERSION_CURR)
        {
            SCDebug.Debug(versions);
            SendEventHelper.SendEvent(ClientMainContext.Network, ClientEventName.ReplayStart, report);
            MainUI.Map.GoToBattleReplay(m_battleResults, new ClientByteBuffer(file), startTime);
            return;
        }
        SCDebug.Warning(versions);
        if (version < Battle.VERSION_MIN)
            SCDebug.Error("BattleReplay::Replay logic version is very old", report);
        MainUI.Screen.DialogWindow.Show(Texts.Get(VersionText), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, OnUpdateAccept);
    }

    private void ToClose()
    {
        // The fields are cleared before the handle is closed, so a ToClose called from within
        // Close finds nothing left to close a second time.
        var handle = m_handle;
        (m_handle, m_sendRequestTime) = (null, 0);
        handle?.Close();
    }

    private void ToFailed(int textId)
    {
        ToClose();
        MainUI.Fail(Texts.Get(textId));
    }

    /// <summary>A download and the ring that is shown for it end together.</summary>
    private sealed record LoaderHandle(IGUIManagedWindowHandle? WindowHandle, WWWResourceLoader Loader)
    {
        public void Close()
        {
            // The ring can only be closed while the screen exists; the loader is disposed of
            // either way.
            if (ClientMainContext.Screen != null)
                MainUI.Screen.WaitingWindow.Close(WindowHandle);
            Loader.Dispose();
        }
    }
}
