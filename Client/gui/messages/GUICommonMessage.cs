/*
 * Holds windows that switch themselves on and off and only register with the window manager. Show
 * takes a place in the stack and switches the object on; LeaveStack gives the place back when the
 * message has faded or the rules are closed. The handle is the shared state: null means that no
 * place is held. The message ends by its tween, the rule window by a click.
 */
namespace VYR_Assets.Scenes.Main.Scripts.GUI.CommonMessage;

/// <summary>A window that shows and hides itself, and takes a place in the stack only so that others know of it.</summary>
public abstract class GUISelfShownWindow : SceneComponent, IGUIManagedWindow
{
    private GUIWindowManager? m_windowManager;
    private IGUIManagedWindowHandle? m_activeWindowHandle;

    public UIPanel Panel => GetComponent<UIPanel>()!;

    public void Initiate(GUIWindowManager windowManager) => m_windowManager = windowManager;

    public void Show()
    {
        // Gives up the place of an earlier Show first, so that showing twice doesn't leave a place
        // behind whose handle is lost.
        LeaveStack();
        // Without a manager the window still appears, just without a place in the stack.
        if (m_windowManager != null)
            m_activeWindowHandle = m_windowManager.WindowShow(this, GUIManagedWindowDepth.Normal, null);
        SceneObject.SetActive(true);
    }

    public void OnWindowShow(IGUIManagedWindowHandle windowHandle)
    {
    }

    /// <summary>
    /// Only forgets the handle; the object itself stays as visible as it was.
    /// </summary>
    public void OnWindowClose(IGUIManagedWindowHandle windowHandle) => m_activeWindowHandle = null;

    public void OnWindowActivate(IGUIManagedWindowHandle windowHandle)
    {
    }

    public void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
    }

    /// <summary>A place that stayed taken would keep the dialogs below it hidden.</summary>
    protected void LeaveStack()
    {
        // A handle exists only if Show had a manager, so the manager can't be null here.
        if (m_activeWindowHandle != null)
            m_windowManager!.WindowClose(m_activeWindowHandle);
        m_activeWindowHandle = null;
    }
}

/// <summary>One line that floats up and fades. There is no queue: the newest takes the place of the last.</summary>
public class GUICommonMessage : GUISelfShownWindow
{
    [FromTemplate] public UILabel messages1 = null!;
    [FromTemplate] public TweenPlayer tweenMessage = null!;

    public bool IsShowing => messages1.SceneObject.ActiveInHierarchy;

    /// <summary>
    /// Takes no place in the stack itself; the overload with an id does so through Show before it
    /// comes here.
    /// </summary>
    public void ShowMessage(string text)
    {
        SceneObject.SetActive(true);
        messages1.SetActive(true);
        messages1.Text = text;
        // Assigned, not added, so repeated messages don't pile up handlers.
        tweenMessage.Finished = FinishTweenMessage;
        tweenMessage.Play(true);
    }

    public void ShowMessage(int id)
    {
        Show();
        ShowMessage(Texts.Get(id));
    }

    public void FinishTweenMessage()
    {
        // Hides just the label, which is what IsShowing looks at; the window's object stays on.
        messages1.SetActive(false);
        LeaveStack();
    }
}

/// <summary>Rules and help: a title over a text that scrolls.</summary>
public class GUICommonRuleWindow : GUISelfShownWindow
{
    private const int RoomBelowText = 50;

    [FromTemplate] public UILabel labelTitle = null!;
    [FromTemplate] public LoomRichContentLabel labelRule2 = null!;
    [FromTemplate] public UIButton btnClose = null!;
    [FromTemplate] public UIButton btnBack = null!;
    [FromTemplate] public UIScrollView scrollView = null!;
    [FromTemplate] public BoxCollider container = null!;
    private Action? m_action;
    private bool m_isAskedFor;

    public void ShowRule(int titleId, int ruleId, Action? onClose = null) =>
        ShowRule(Texts.Get(titleId), Texts.Get(ruleId), onClose);

    public void ShowRule(string title, string rule, Action? onClose = null)
    {
        // Set before Show switches the object on, since OnCreated would otherwise hide it.
        m_isAskedFor = true;
        Show();
        labelRule2.SetContent = rule;
        labelTitle.Text = title;
        // Measured after the text is set, as the height depends on it. A text 400 high gives 450
        // and a centre at -225, so the collider reaches from 0 down to -450 and the whole text can
        // be dragged.
        float height = labelRule2.TotalHeight + RoomBelowText;
        container.Center = container.Center with { Y = -height / 2 };
        container.Size = new(container.Size.X, height, 0);
        // Comes after the resizing, so that the scroll position is reset against the new height.
        scrollView.ResetPosition();
        // Replaces the callback of a rule still open without running it.
        m_action = onClose;
    }

    public void OnClickBtnClose(SceneObject? go)
    {
        // Copied and cleared before it runs, with the window already hidden and out of the stack.
        // The callback can therefore open the next rule, and nothing here wipes that rule's
        // callback or hides it.
        var action = m_action;
        m_action = null;
        SceneObject.SetActive(false);
        LeaveStack();
        action.SCSafeInvoke();
    }

    protected override void OnCreated()
    {
        SceneObject.SetActive(m_isAskedFor);
        // Both buttons share one handler, so closing runs the callback whichever is clicked.
        PointerListener.Of(btnClose.SceneObject).Click = PointerListener.Of(btnBack.SceneObject).Click = OnClickBtnClose;
    }

    protected override void OnEnabled() => AudioHelper.PlaySound(AudioFile.PanelTransition.Int_transition1);
}

public class CustomWindowRule : SceneComponent
{
    [FromTemplate] private UILabel m_label = null!;

    public void Show(string ex)
    {
        SceneObject.SetActive(true);
        m_label.Text = ex;
    }

    public void Hide() => SceneObject.SetActive(false);
}
