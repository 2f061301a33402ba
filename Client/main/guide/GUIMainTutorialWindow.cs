/*
 * Runs the guide on the screen. Each update takes the due step from TutorialMgr and hands it to
 * the panel for its kind, unless a window is active. currentPanel and currentMeta stand for the
 * running step and are set and cleared together. When the panel reports the end, FinishTutorial
 * moves TutorialMgr on to the next step; a side step follows at once, while a main step waits for
 * a later check.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Shows the guide's due step while it is turned on, each kind of step by a panel of its own.</summary>
public sealed class GUIMainTutorialWindow : SceneComponent
{
    [FromTemplate] private GUIMainTutorialMaskPanel m_TutorialMaskPanel = null!;
    [FromTemplate] private GUIMainTutorialCentrePanel m_TutorialCentrePanel = null!;
    [FromTemplate] private GUIMainTutorialBottomPanel m_TutorialBottomPanel = null!;
    [FromTemplate] private GUIMainTutorialDialogPanel m_TutorialDialogPanel = null!;
    [FromTemplate] private SceneObject skipAll = null!;

    private TutorialMeta? currentMeta;
    private GUIMainTutorialBasePanel? currentPanel;

    public bool IsTutorialing => currentMeta != null;

    public void TurnOn() => SceneObject.SetActive(true);

    /// <summary>A step that is cut short begins anew when the window is turned on again.</summary>
    public void TurnOff()
    {
        StopStep();
        SceneObject.SetActive(false);
    }

    public void ForceStartTutorial(TutorialMeta step)
    {
        StopStep();
        currentPanel = step.PanelType switch
        {
            TutorialPanelTypeEnum.MASK => m_TutorialMaskPanel,
            TutorialPanelTypeEnum.CENTRE => m_TutorialCentrePanel,
            TutorialPanelTypeEnum.BOTTOM => m_TutorialBottomPanel,
            TutorialPanelTypeEnum.DIALOG => m_TutorialDialogPanel,
            _ => null,
        };
        // Kinds without a panel, such as LAST_TUTORIAL, start nothing, and currentMeta stays null.
        if (currentPanel == null)
            return;
        currentMeta = step;
        skipAll.SetActive(true);
        currentPanel.BeginTutorial(step, () => FinishTutorial(step));
    }

    public void SkipAll()
    {
        TurnOff();
        // The id has to be set before the next line, whose setter saves it. That records the whole
        // guide as done.
        TutorialMgr.TutorialId = TutorialMgr.LastTutorialId;
        TutorialMgr.ActiveTutorialMeta = null;
    }

    /// <summary>The guide gives way to every window, and the unlock's ring is one.</summary>
    protected override void OnUpdate()
    {
        if (ClientMainContext.IsWarm)
            return;
        // StopStep clears currentMeta, so the due step differs from it again and begins anew once
        // no window is active.
        if (ClientMainContext.Screen.WindowManager.IsHasActiveWindow)
            StopStep();
        else if (TutorialMgr.ActiveTutorialMeta is { } due && due != currentMeta)
            ForceStartTutorial(due);
    }

    private void FinishTutorial(TutorialMeta step)
    {
        StopStep();
        TutorialMgr.Report(step.Id, TutorialMgr.GetIdx(step.Id));
        // Set before ActiveTutorialMeta is cleared, because that setter saves TutorialId. The
        // other way round, the finished step would be saved instead of the next.
        TutorialMgr.TutorialId = step.Nextid;
        TutorialMgr.ActiveTutorialMeta = null;
        // Goes on only if the next step exists and is a side step; a main step or an unknown id
        // returns here.
        if (TutorialMgr.GetTutorialMetaById(step.Nextid) is not { IsMainTutorial: false })
            return;
        // This makes the side step the active one, and OnUpdate then starts it.
        TutorialMgr.CheckActiveTutorialMeta();
        if (TutorialMgr.ActiveTutorialMeta != null)
            TurnOn();
    }

    private void StopStep()
    {
        if (currentPanel != null)
            currentPanel.Deactivate();
        (currentPanel, currentMeta) = (null, null);
        skipAll.SetActive(false);
    }
}
