/*
 * Shows a unit's demining area while two conditions hold together, kept as bits in m_conditions.
 * The mode and task events each change one bit through ConditionsChanged, which then shows or
 * hides the area. Death and erasure hide it directly and leave the bits as they are; Create sets
 * them anew.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>Shows the area that a unit sweeps, while it has that task and is on its own surface.</summary>
public class UnitDeminingEngine : AbstractUnitComponent, IUnitNativeLandMode, IUnitOutlanderMode, IUnitTaskChangeable, IUnitDying, IUnitErasable
{
    [FromTemplate] private SceneObject m_deminingAreaPrefab = null!;
    private DeminingAreaConditions m_conditions;
    private UnitDeminingRadiusComponent? m_deminingArea;

    [Flags]
    private enum DeminingAreaConditions { DeminingTask = 1, NativeLandMode = 2, All = 3 }

    public override void Create()
    {
        base.Create();
        // A unit counts as being on its own surface from the start, so the task alone is enough to
        // show the area. Bits left from an earlier life are dropped.
        m_conditions = DeminingAreaConditions.NativeLandMode;
    }

    public void ToNativeLandMode() => ConditionsChanged(DeminingAreaConditions.NativeLandMode, true);

    public void ToOutlanderMode() => ConditionsChanged(DeminingAreaConditions.NativeLandMode, false);

    public void OnTaskChanged(ClientUnitTaskType taskType) => ConditionsChanged(DeminingAreaConditions.DeminingTask, taskType == ClientUnitTaskType.Demining);

    public void ToDeath(ClientDamageType deathType) => HideDeminingArea();

    public void ToErase() => HideDeminingArea();

    protected override void OnCreated() => SCDebug.AssertIsNotNull(m_deminingAreaPrefab);

    private void ConditionsChanged(DeminingAreaConditions condition, bool holds)
    {
        // With the surface bit 2 set, gaining the task gives 2 | 1 = 3, and the area shows. Losing
        // the surface gives 3 & ~2 = 1, and it hides.
        m_conditions = holds ? m_conditions | condition : m_conditions & ~condition;
        if (m_conditions == DeminingAreaConditions.All)
            ShowDeminingArea();
        else
            HideDeminingArea();
    }

    private void ShowDeminingArea()
    {
        // Events may repeat while both conditions hold, and the null test keeps it to one area. If
        // none could be created, the next event tries again.
        if (m_deminingArea != null || !AnimationHelper.CreateAction(m_deminingAreaPrefab, Unit, Transform, true).IsAlive(out var area))
            return;
        m_deminingArea = EmberUtils.CheckedGetComponentOnce<UnitDeminingRadiusComponent>(area.SceneObject, GetterComponentOption.StrictlyRequired,
            nameof(UnitDeminingEngine))!;
        m_deminingArea.Initiate(Unit);
        m_deminingArea.PlayAreaShow();
    }

    private void HideDeminingArea()
    {
        // An area that is already inactive isn't asked to play its hiding. The reference is
        // dropped in either case, so the next showing creates a new one.
        if (m_deminingArea != null && m_deminingArea.SceneObject.ActiveInHierarchy)
            m_deminingArea.PlayAreaHide();
        m_deminingArea = null;
    }
}
