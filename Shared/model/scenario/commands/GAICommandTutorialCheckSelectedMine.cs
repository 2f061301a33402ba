/*
 * Adds a tutorial check that a mine of type TypeId is selected, after verifyVariables has looked
 * for that type among the player's mine types.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialCheckSelectedMine : GAICommand
{
    public override int EntityType => 1335;

    public int TypeId { get; set; }

    /// <summary>Tutorials are for the player of side 1.</summary>
    private const int Player = 1;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        // Takes the fixed player side and not SideId, so the result does not depend on the side
        // named in the script.
        BattleSide side = battle.Sides[Player];
        GAICheck.types(battle, side, side.MineTypes, [TypeId], "Invalid mine type = ");
        return -1;
    }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandTutorialCheckSelectedMine(TypeId);
}
