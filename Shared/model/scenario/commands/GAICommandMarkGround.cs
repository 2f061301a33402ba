/*
 * Marks a piece of ground, shown if the command concerns the view. execute records the position in
 * the battle, registers the command with its side and then calls doCommandAdd, which queues the
 * mark.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkGround : GAICommand
{
    public override int EntityType => 1135;

    public int Angle { get; set; }
    public sbyte Color { get; set; }
    public int H { get; set; }
    public int Id { get; set; }
    public sbyte Type { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Id >= 0, "Invalid id = ", Id);
        GAICheck.place(battle, X, Y);
        GAICheck.that(W >= 0, "Invalid (too few) w = ", W);
        GAICheck.that(H >= 0, "Invalid (too few) h = ", H);
        // Whole degrees from 0 to 359; a full turn has to be written as 0.
        GAICheck.that(Angle is >= 0 and < 360, "Invalid angle = ", Angle);
        return -1;
    }

    public override void execute(Battle battle)
    {
        Offset place = placeOf(battle, X, Y);
        // The battle's own mark position is the one converted by placeOf, and it is set even when
        // the mark isn't shown.
        battle.GroundMark.X = place.X;
        battle.GroundMark.Y = place.Y;
        SideAct.addGAICommandMarkGround(battle.Sides[SideId], this);
        doCommandAdd(battle);
    }

    /// <summary>Shows the mark, always where the script has it. The side keeps it for when a battle is restored.</summary>
    public virtual void doCommandAdd(Battle battle)
    {
        if (concernsView(battle))
        {
            battle.CommandAdd.addCommandGroundMarkSet(Id, Type, X, Y, W, H, Angle, Color);
        }
    }
}
