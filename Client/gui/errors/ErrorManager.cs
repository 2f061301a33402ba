/*
 * Receives log entries from EngineLog and acts on those of kind Error or above. HandleLog branches
 * on the release flag read at creation: ErrorLog keeps the text in LastErrorString, while
 * DevelopLog parks it in m_unshown. OnUpdate takes it from there and gives it to an ErrorView,
 * which is made on first use.
 */
namespace com.stonecrow.vyr.gui;

public enum ErrorType { Client_Error, Server_Error }

/// <summary>Listens to the log. A released game only remembers its last error; a developer gets it on the screen.</summary>
public class ErrorManager : SceneComponent
{
    private const string PanelPath = "prefabs/ErrorPanel";

    private bool _IsRelease = true;
    private ErrorView? m_view;

    // Any thread may log, but only the main one may show the panel.
    private string? m_unshown;

    public static ErrorManager? Instance { get; private set; }

    public string? LastErrorString { get; private set; }

    public void HandleLog(LogKind type, string logString, string stackTrace)
    {
        if (_IsRelease)
            ErrorLog(type, logString, stackTrace, ErrorType.Client_Error);
        else
            DevelopLog(type, logString, stackTrace);
    }

    public void ErrorLog(LogKind type, string logString, string stackTrace, ErrorType errorType)
    {
        // Relies on the order of LogKind, in which graver kinds have higher values.
        if (type >= LogKind.Error)
            LastErrorString = logString;
    }

    public void DevelopLog(LogKind type, string logString, string stackTrace)
    {
        // Stores only into an empty slot, so the first error since the last update wins: if A and
        // B come between two updates, A is kept and B is dropped.
        if (type >= LogKind.Error)
            Interlocked.CompareExchange(ref m_unshown, $"LogString:{logString}\nStackTrace:{stackTrace}", null);
    }

    public void SetContent(string log)
    {
        if (m_view == null)
            m_view = InitErrorPanel();
        m_view.SetContent(log);
    }

    protected override void OnCreated()
    {
        (Instance, _IsRelease) = (this, LogUtils.isDisableLog());
        EngineLog.Written += HandleLog;
    }

    /// <summary>
    /// The event is static and would go on calling this object after its end.
    /// </summary>
    protected override void OnDestroyed() => EngineLog.Written -= HandleLog;

    protected override void OnUpdate()
    {
        // Reads and empties the slot in one step, so an error logged by another thread in between
        // isn't wiped out unseen.
        if (Interlocked.Exchange(ref m_unshown, null) is { } log)
            SetContent(log);
    }

    private static ErrorView InitErrorPanel()
    {
        var panel = SceneObject.Clone(Assets.Load<SceneObject>(PanelPath)!);
        SceneObject.KeepOverScenes(panel);
        // Must start inactive, because ErrorView.SetContent ignores a text while its object is
        // active and would drop the first error.
        panel.SetActive(false);
        return panel.GetComponent<ErrorView>()!;
    }
}

/// <summary>Shows one error until it is confirmed; those that come meanwhile are not shown.</summary>
public class ErrorView : SceneComponent
{
    [FromTemplate] private UILabel m_content = null!;
    [FromTemplate] private UIButton m_button = null!;

    public void SetContent(string log)
    {
        if (SceneObject.ActiveSelf)
            return;
        // Escaped so that brackets and the like in a log aren't read as the label's markup.
        m_content.Text = TextMarkup.Escape(log);
        SceneObject.SetActive(true);
    }

    protected override void OnCreated() => m_button.Clicked = () => SceneObject.SetActive(false);
}
