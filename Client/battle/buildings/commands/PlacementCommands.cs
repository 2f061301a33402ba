/*
 * Applies limits on placing and redeploying buildings, which the battle's logic sends to this
 * client. Each command copies its arguments in Initiate and uses them later in Apply, so Initiate
 * has to come first. The filter goes to the HUD's construction list and the redeploy amounts go to
 * the own side, while the tutorial's area is recorded as a quest item command with the tutorial
 * controller.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>A mission takes types out of the construction list, or leaves only those in it.</summary>
public sealed class LCBuildingHideFromList : InstantCommand, IInitiate<BattleSide, List<BuildingType>, bool>
{
    private HashSet<BuildingType> m_prototypes = null!;
    private int m_sideId;
    private bool m_hide;

    /// <summary>
    /// The types are copied into a set, so later changes to the caller's list don't reach the
    /// command and a repeated type counts once.
    /// </summary>
    public void Initiate(BattleSide side, List<BuildingType> prototypes, bool hide) => (m_sideId, m_prototypes, m_hide) = (side.Id, [.. prototypes], hide);

    public override void Destroy() => m_prototypes = null!;

    protected override void Apply()
    {
        // The HUD belongs to the own side, so a command for another side is dropped. List and mode
        // are replaced together; an earlier filter is not merged with the new one.
        if (IsOwnSide(m_sideId))
            (Hud.GUI2D.BuildingsReconstructor.FilterPrototypes, Hud.GUI2D.BuildingsReconstructor.Hide) = (m_prototypes, m_hide);
    }
}

/// <summary>A step of the tutorial allows building in one area only.</summary>
public sealed class LCBuildingSetRestrict : LastCommand, IInitiate<Recti>
{
    private Recti m_rect;

    public void Initiate(Recti rect) => m_rect = rect;

    protected override void Apply() => ClientBattleContext.TutorialController.RecordCommand(new GUIBattleTutorialQuestItemCommandBuildingSetRestrict(m_rect));
}

public sealed class LCBuildingRedeployAmountSet : InstantCommand, IInitiate<int>
{
    private int m_amount;

    public void Initiate(int amount) => m_amount = amount;

    protected override void Apply() => ClientBattleContext.OwnSide.BuildingRedeploy.AllAmount = m_amount;
}

public sealed class LCBuildingRedeployPrototypeCountSet : InstantCommand, IInitiate<BuildingType, int>
{
    private BuildingType m_prototype = null!;
    private int m_count;

    public void Initiate(BuildingType prototype, int count) => (m_prototype, m_count) = (prototype, count);

    public override void Destroy() => m_prototype = null!;

    protected override void Apply() => ClientBattleContext.OwnSide.BuildingRedeploy.SetCount(m_prototype, m_count);
}
