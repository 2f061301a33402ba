/*
 * Labels the start of a script section with an Id of zero or more; running it changes nothing in
 * the battle, and Markup is what tells it apart from other commands.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkup : GAICommand
{
    public override int EntityType => 1137;
    public override bool Markup => true;

    public int Id { get; set; }
    public sbyte Multiple { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Id >= 0, "Invalid id = ", Id);
        return -1;
    }

    /// <summary>Only marks the place where its section begins.</summary>
    public override void execute(Battle battle)
    {
    }
}
