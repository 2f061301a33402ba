/*
 * Passes a text and its number on to battle.CommandAdd, once the check has refused a negative
 * number and a null or empty text.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandAddTestString : GAICommand
{
    public override int EntityType => 1369;

    public int StringId { get; set; }
    public string Text { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(StringId >= 0, "Invalid (too few) stringId = ", StringId);
        // No value follows this message, since the text that fails is null or empty.
        GAICheck.that(!string.IsNullOrEmpty(Text), "Invalid (too few) text = ");
        return -1;
    }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandAddTestString(StringId, Text);
}
