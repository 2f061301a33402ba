namespace com.stonecrow.vyr.scenes.logon.gui;

/// <summary>Owns the root of the logon's windows and shows the loading window, which stays below them all the time.</summary>
public class GUILogonDispatcher : SceneComponent
{
    private const int BelowAllWindows = 0;

    [FromTemplate] private SceneObject m_developmentLabel = null!;

    [field: FromTemplate] public SceneObject GUIRoot { get; private set; } = null!;

    [field: FromTemplate] public UIRoot UIRoot { get; private set; } = null!;

    protected override void OnCreated()
    {
        if (ResumptionBattleInfoUtils.CheckExists())
            GUILoadingWindowHelper.SetUseUsualWindow();
        var tipStyle = ClientContext.ActiveScene == ClientContext.PrevScene ? ShowTipStyle.ShowPrev : ShowTipStyle.ShowNew;
        GUILoadingWindowHelper.CreateLoadingWindow(GUIRoot, window =>
        {
            window.Panel.Depth = BelowAllWindows;
            window.ShowCommon(false, tipStyle, new MainLoadingWindowProgressCalculator());
        });
        LoomTools.AddChild(GUIRoot, m_developmentLabel);
    }
}

/// <summary>The bar on the way from the logon to the main screen.</summary>
public class MainLoadingWindowProgressCalculator()
    : LoadingWindowProgressCalculator(smoothPercentA: 40, smoothPercentB: 85, durationA: 30000, durationB: 50000);

/// <summary>Explains its object when it is clicked.</summary>
public class GUILogonHintable : SceneComponent
{
    [FromTemplate] private int m_hintStringId;

    private void OnClick()
    {
        if (m_hintStringId != 0 && ClientLogonContext.Screen.GUIHint != null)
            ClientLogonContext.Screen.GUIHint.Show(Texts.Get(m_hintStringId));
    }
}
