/*
 * Sets up the battle's interface and keeps its upgrade button current. OnCreated shows or hides
 * the chat and detail parts to suit the battle, builds the feed and the entity panels, and only
 * then hands itself to the dispatcher. The first update starts a short wait for the tips. After
 * that, OnUpdate asks at intervals whether an upgrade is possible.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The root of the battle's interface, through which everybody reaches its widgets. What is shown when, the layouts decide.</summary>
public partial class GUIBattle2D : SceneComponent
{
    internal const int CancelText = 110004;
    private const float UpgradeButtonPeriod = 0.2f, TipsDelay = 1;

    [FromTemplate] private SceneObject m_infoFeedReconstructorPrefab = null!;
    [FromTemplate] private SceneObject m_infoFeedAnchor = null!;
    [FromTemplate] private SceneObject m_entityInfoPanelPrefab = null!;
    [FromTemplate] private SceneObject m_entityInfoPanelPrefabBig = null!;
    [FromTemplate] private SceneObject m_chatButtonPanel = null!;
    [FromTemplate] private GUIBattleDetailButton m_battleDetailButton = null!;
    [FromTemplate] private SceneObject m_obChatButton = null!;
    [FromTemplate] private SceneObject m_buttonUpgradeInternal = null!;
    [FromTemplate] private UILabel m_BtnCancelationLabel = null!;
    [FromTemplate] private Tween m_tweenFadeOut = null!;

    private float m_lastUpdateTime;

    /// <summary>For good: the battle is over.</summary>
    public void FadeOut() => m_tweenFadeOut.Play();

    /// <summary>Makes room above the feed, beside what the top panel's rows take.</summary>
    public void LowerFeed(float height) => m_infoFeedAnchor.Transform.LocalPosition = new(0, -height, 0);

    protected override void OnCreated()
    {
        m_chatButtonPanel.SetActive(ClientBattleHelper.IsShowChat(false));
        m_obChatButton.SetActive(ClientBattleContext.IsFriendOB);
        m_battleDetailButton.SceneObject.SetActive(ClientBattleHelper.NeedShowBattleDetail());
        m_BtnCancelationLabel.Text = Texts.Get(CancelText);
        ObjectivesPanel.SceneObject.SetActive(false);
        ChatPostReconstructor.SceneObject.SetActive(true);
        ChatHistory.SceneObject.SetActive(false);
        InfoFeed = LoomTools.AddChild(m_infoFeedAnchor, m_infoFeedReconstructorPrefab)!.GetComponent<GUIInfoFeedReconstructor>()!;
        EntityInfoPanel = AddInfoPanel(m_entityInfoPanelPrefab);
        EntityInfoPanelBig = AddInfoPanel(m_entityInfoPanelPrefabBig);
        ReplayControler.Initiate();
        ObControler.Initiate();
        // Comes last: from here on others can reach the widgets through the dispatcher, and the
        // panels built above must exist by then.
        ClientBattleContext.Screen.GUIBattleDispatcher.GUI2D = this;
    }

    protected override void OnFirstUpdate() => StartRoutine(ShowTipsSoon());

    /// <summary>Not every frame: it takes a look at all own buildings.</summary>
    protected override void OnUpdate()
    {
        // The pause has to be longer than the period: after a check at 10.0 seconds, nothing
        // happens at 10.1, and the next check comes with the first frame past 10.2.
        if (!ButtonUpgrade.ActiveSelf || Clock.RealTime - m_lastUpdateTime <= UpgradeButtonPeriod)
            return;
        m_lastUpdateTime = Clock.RealTime;
        // Switches the inner object and not ButtonUpgrade itself; with ButtonUpgrade off, the test
        // above would end every later check and the button could not come back.
        m_buttonUpgradeInternal.SetActive(GUIBattleListUpgrade.CanShowUpgradeButton());
    }

    private static IEnumerator ShowTipsSoon()
    {
        // Counts from the first update and not from the creation.
        yield return Yielders.ForSeconds(TipsDelay);
        GUIBattleWeakTutorialTips.ShowTips();
    }

    private GUIBattleEntityInfoPanel AddInfoPanel(SceneObject prefab)
    {
        var panel = LoomTools.AddChild(AnchorBottomLeft, prefab)!;
        // Switched off before anyone gets hold of it; GetComponent still finds the component on an
        // inactive object.
        panel.SetActive(false);
        return panel.GetComponent<GUIBattleEntityInfoPanel>()!;
    }
}
