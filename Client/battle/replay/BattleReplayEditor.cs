/*
 * Lets developers pick a recorded battle and set how it is played. BattleReplayStarter finds the
 * files, hands them to BattleReplayUtils and loads the battle scene; BattleReplayEditor shows the
 * settings and writes changes back. The settings live in static state, so the editor can show them
 * again beside the controls of a running replay. Once Initiate has given it that controller, a new
 * speed takes effect at once and a new file restarts the replay.
 */
namespace com.stonecrow.vyr.scenes.battle.replay;

/// <summary>The scene of the bench: lists the recorded battles of a folder and starts the chosen one.</summary>
public sealed class BattleReplayStarter : SceneComponent
{
    public const string PathName = "BattleLogs";

    [FromTemplate] private SceneObject m_btnStart = null!;
    [FromTemplate] private SceneObject m_logFileTips = null!;
    [FromTemplate] private BattleReplayEditor m_replayEditor = null!;

    public static void Open() => DirectBattle.PrepareClient(() => SceneLoader.Load("BattleReplayBench"));

    protected override void OnFirstUpdate()
    {
        // Creates the folder if it is missing, so that the search below doesn't fail on a first
        // run.
        var folder = System.IO.Directory.CreateDirectory(Path.Combine(Folders.Data, PathName));
        // Searches subfolders too, and sorts the full paths so that an index doesn't depend on the
        // order in which the system lists them.
        string[] files = [.. folder.EnumerateFiles("*.lgc", System.IO.SearchOption.AllDirectories).Select(file => file.FullName).Order(StringComparer.Ordinal)];
        m_logFileTips.SetActive(files.Length == 0);
        m_btnStart.SetActive(files.Length > 0);
        m_replayEditor.SceneObject.SetActive(files.Length > 0);
        if (files.Length == 0)
            return;
        // Must come before the list is filled: both the items and the limits of LogFileIndex are
        // taken from LogFiles.
        BattleReplayUtils.LogFiles = files;
        m_replayEditor.UpdateDropLogFiles(0);
    }

    private void OnStartClick()
    {
        // Both are set before the scene loads; UpdateReplayProgress does nothing unless
        // IsEditorReplay is set.
        ClientBattleContext.LoggerType = AICommandLoggerType.Reproduction;
        ClientBattleContext.IsEditorReplay = true;
        ApplicationUtils.LoadScene(VyrScene.Battle);
    }
}

/// <summary>The bench's settings: in its scene, and beside the replay's controls while a file is played.</summary>
public sealed class BattleReplayEditor : SceneComponent
{
    private const int FastestSpeed = 100;

    [FromTemplate] private UIToggle m_shieldViewer = null!;
    [FromTemplate] private UIToggle m_autoPlay = null!;
    [FromTemplate] private UITextField m_speed = null!;
    [FromTemplate] private UIDropDown m_logFiles = null!;

    private GUIBattleReplayControler? m_controler;

    public void Initiate(GUIBattleReplayControler controler)
    {
        UpdateDropLogFiles(BattleReplayUtils.LogFileIndex);
        // Set after the list is filled: while it is null, OnLogFileChanged can't restart the
        // replay that is just being set up.
        m_controler = controler;
    }

    public void UpdateDropLogFiles(int index)
    {
        BattleReplayUtils.LogFileIndex = index;
        // The leading number keeps entries apart when subfolders hold files of the same name, as
        // in "1 a.lgc" and "2 a.lgc"; OnLogFileChanged needs that to find the right index.
        m_logFiles.Items = [.. BattleReplayUtils.LogFiles.Select((path, i) => $"{i + 1} {Path.GetFileName(path)}")];
        Choose(index);
    }

    protected override void OnFirstUpdate()
    {
        m_shieldViewer.Value = ClientBattleContext.IsShieldViewer;
        m_autoPlay.Value = BattleReplayUtils.IsAutoPlay;
        SetSpeed(BattleReplayUtils.PlaySpeed);
    }

    private void OnShieldViewerChanged(bool isOn) => ClientBattleContext.IsShieldViewer = isOn;

    private void OnAutoPlayChanged(bool isOn) => BattleReplayUtils.IsAutoPlay = isOn;

    /// <summary>
    /// Text that isn't a whole number counts as speed 1.
    /// </summary>
    private void OnSpeedChanged() => SetSpeed(int.TryParse(m_speed.Value, out var speed) ? speed : 1);

    private void OnSpeedDown() => SetSpeed(BattleReplayUtils.PlaySpeed - 1);

    private void OnSpeedUp() => SetSpeed(BattleReplayUtils.PlaySpeed + 1);

    private void OnPrevious() => Choose(BattleReplayUtils.LogFileIndex - 1);

    private void OnNext() => Choose(BattleReplayUtils.LogFileIndex + 1);

    private void OnLogFileChanged()
    {
        // A value that isn't in the list gives -1, which the setter turns into 0.
        BattleReplayUtils.LogFileIndex = m_logFiles.Items.IndexOf(m_logFiles.Value);
        if (m_controler != null)
            BattleReplayUtils.ReplayRestart();
    }

    /// <summary>
    /// Sets the drop-down alone; LogFileIndex is written in OnLogFileChanged. Stepping past either
    /// end picks the end item again. The list must not be empty, as Math.Clamp throws when the
    /// upper bound is below the lower.
    /// </summary>
    private void Choose(int index) => m_logFiles.Value = m_logFiles.Items[Math.Clamp(index, 0, m_logFiles.Items.Count - 1)];

    private void SetSpeed(int speed)
    {
        // Keeps the speed from 1 to 100 and writes it back into the field, so typing 250 shows
        // 100.
        BattleReplayUtils.PlaySpeed = Math.Clamp(speed, 1, FastestSpeed);
        m_speed.Value = ConvertUtils.IntToStr(BattleReplayUtils.PlaySpeed);
        if (m_controler != null)
            m_controler.SetSpeed(BattleReplayUtils.PlaySpeed);
    }
}
