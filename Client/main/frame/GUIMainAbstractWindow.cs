namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A page of the main screen: it comes and goes with its tab, and gets a title bar with the way back.</summary>
public abstract class GUIMainAbstractWindow : SceneComponent
{
    private const string TitleTemplate = "MainTitle";
    private const string TitleScript = "Game/UI/Common/Items/MainTopTitleItem.lua.txt";
    private const string TitleAnchor = "Anchor_T_2/transform_02";

    [FromTemplate] public bool HideTopBar;

    private bool isInit;

    /// <summary>Turning its toggle on is the one way to show the page.</summary>
    public GUIMainWindowTab WindowTab { get; private set; } = null!;

    /// <summary>The title bar; null before the page's first frame.</summary>
    public Transform? m_wifiBatteryMoney { get; private set; }

    public bool IsActive => SceneObject.ActiveInHierarchy;
    public AnimationControl? PanelAnimationCtrl => GetComponent<AnimationControl>();

    protected static GUIMainDispatcher Dispatcher => ClientMainContext.Screen.GUIDispatcher;

    /// <summary>Whether the title bar shows its help button.</summary>
    protected virtual bool HasHelp => false;

    /// <summary>Escape goes back, unless that gives up something.</summary>
    protected virtual bool EscapeGoesHome => false;

    /// <summary>Once, after the page's creation hooks.</summary>
    public virtual void Initiate(GUIMainWindowTab tab) => WindowTab = tab;

    /// <summary>Each time that it has become the active page.</summary>
    public virtual void OnActivated()
    {
    }

    public virtual void BackPage() => (Dispatcher.StackWindows.TryPop(out var page) ? page : Dispatcher.HomeWindow).WindowTab.Toggle.Value = true;

    public virtual void OnClickHelp() => EngineLog.Write(LogKind.Info, nameof(OnClickHelp));

    public virtual void OnClickHome() => Dispatcher.HomeWindow.WindowTab.Toggle.Value = true;

    public virtual void PlayOpenAni(Action? callback)
    {
        if (PanelAnimationCtrl.IsAlive(out var animation))
            animation.PlayOpenAnimation(callback);
        else
            callback?.Invoke();
    }

    public virtual void PlayCloseAni(Action? callback)
    {
        if (PanelAnimationCtrl.IsAlive(out var animation))
            animation.PlayCloseAnimation(callback);
        else
            callback?.Invoke();
    }

    /// <summary>Builds the title bar once, and calls back only then.</summary>
    public void InitTopBar(Action? callback = null)
    {
        if (isInit || HideTopBar)
            return;
        isInit = true;
        var parent = Transform.Find(TitleAnchor).IsAlive(out var anchor) ? anchor.SceneObject : SceneObject;
        var bar = LoomTools.AddChild(parent, Templates.Find(TitleTemplate))!;
        m_wifiBatteryMoney = bar.Transform;
        var back = BindTitleButton("anchor_left/BtnBack", BackPage);
        var home = BindTitleButton("anchor_left/TxtTitle/BtnHome", OnClickHome);
        (EscapeGoesHome ? home : back).AddComponent<GUIEscapeButton>();
        BindTitleButton("anchor_left/TxtTitle/BtnHelp", OnClickHelp).SetActive(HasHelp);
        // The buttons come first: a script that fails must not cost the player the way back.
        var script = bar.AddComponent<BindLuaClass>();
        script.SetLuaPath(TitleScript);
        script.CallFunction("SetPanelNameCSharp", Name);
        callback?.Invoke();
    }

    public void HideWifiBatterMoney() => m_wifiBatteryMoney!.SceneObject.SetActive(false);

    protected override void OnFirstUpdate() => InitTopBar();

    private SceneObject BindTitleButton(string path, Action action)
    {
        var button = m_wifiBatteryMoney!.Find(path)!.SceneObject;
        PointerListener.Of(button).Click = _ => action();
        return button;
    }
}
