/*
 * Shows one entry of a building's training queue with icon, count and progress, and sends the
 * cancel command on a tap. The menu above the building calls Initiate with an index; from then on
 * OnUpdate reads the entry at that index in each frame, so the button follows the queue when
 * entries move up. When the player is only watching, tapping is disabled.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>One entry of a building's training queue; a tap cancels one unit of it.</summary>
public class GUIBattleBuildingTrainingQueueItemButton : SceneComponent, IReusable
{
    [FromTemplate] private UILabel m_labelNumber = null!;
    [FromTemplate] private UISprite m_spriteIcon = null!;

    /// <summary>A bright copy of the icon, filled as the bar's front passes over it.</summary>
    [FromTemplate] private UISprite m_spriteTimer = null!;
    [FromTemplate] private UIProgressBar m_sliderProgress = null!;
    [FromTemplate] private UILabel m_labelLackCP = null!;
    [FromTemplate] private SceneObject m_gameObjectIconCancel = null!;

    private ClientBuilding? m_building;
    private UnitType? m_unitType;
    private int m_index;

    public void Create() => Destroy();

    public void Destroy() => (m_building, m_unitType) = (null, null);

    /// <summary>
    /// Clearing the type makes the following OnUpdate draw the icons, and calling it at once fills
    /// the button without waiting a frame.
    /// </summary>
    public void Initiate(ClientBuilding building, int index)
    {
        (m_building, m_index, m_unitType) = (building, index, null);
        OnUpdate();
    }

    public void OnClick()
    {
        if (!Hud.IsWatching && m_building != null && m_unitType != null)
            AICommandHelper.SendBuildingCancelBuyUnit(m_building, m_unitType);
    }

    protected override void OnCreated()
    {
        m_gameObjectIconCancel.SetActive(!Hud.IsWatching);
        GetComponent<Collider>()!.Enabled = !Hud.IsWatching;
    }

    protected override void OnUpdate()
    {
        // The queue may have become shorter before the menu hides this button, so the index is
        // checked against the live count.
        if (m_building == null || m_building.IsDead || m_index >= m_building.UnitTrainingQueue.Count)
            return;
        UnitTrainingQueueItem entry = m_building.UnitTrainingQueue[m_index];
        if (Hud.Changed(ref m_unitType, entry.Prototype))
            ShowType(entry.Prototype);
        bool isInTraining = m_building.TrainingQueueIndex == m_index;
        m_labelNumber.Text = ConvertUtils.IntToStr(entry.Count);
        // The lack of control points is shown on waiting entries only, not on the one in training.
        m_labelLackCP.SceneObject.SetActive(!isInTraining && !Hud.IsWatching && Training.AreControlPointsShort(entry.Prototype));
        ShowProgress(isInTraining ? m_building.UnitTrainingProgress : 0);
    }

    private void ShowType(UnitType type)
    {
        SpriteAtlas? atlas = Hud.IsWatching ? Hud.Screen.GetAtlasFraction(type.Fraction.Id) : null;
        Training.ShowIcon(m_spriteIcon, type, atlas);
        Training.ShowIcon(m_spriteTimer, type, atlas);
    }

    /// <summary>
    /// The icon covers only the middle part of the bar, so its fill starts later and ends sooner.
    /// With an icon 60 high on a bar of 100, share is 0.6 and the icon spans 0.2 to 0.8: a progress
    /// of 0.2 gives 0, 0.35 gives 0.25 and 0.8 gives 1.
    /// </summary>
    private void ShowProgress(float progress)
    {
        float share = m_spriteTimer.Transform.LocalScale.Y * m_spriteTimer.Height / m_sliderProgress.GetComponent<UIWidget>()!.Height;
        m_spriteTimer.FillAmount = Math.Clamp((progress - (1 - share) / 2) / share, 0, 1);
        m_sliderProgress.Value = progress;
    }
}
