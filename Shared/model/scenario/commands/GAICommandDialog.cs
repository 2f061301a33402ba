/*
 * Shows a dialog with the texts, face, colour and icon that the script names, and pauses the
 * battle for one type of dialog. The values go into the queued command as they are, after
 * verifyVariables has refused a negative type, face or text id.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandDialog : GAICommand
{
    public override int EntityType => 1119;

    public sbyte Color { get; set; }
    public sbyte Face { get; set; }
    public int Flags { get; set; }
    public int HeaderId { get; set; }
    public sbyte Icon { get; set; }
    public int StringId { get; set; }
    public sbyte Type { get; set; }

    /// <summary>As the type: somebody speaks, and the battle waits.</summary>
    private const sbyte General = 0;

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(Type >= 0, "Invalid (too few) type = ", Type);
        GAICheck.that(Face >= 0, "Invalid (too few) face = ", Face);
        GAICheck.that(StringId >= 0, "Invalid (too few) stringId = ", StringId);
        GAICheck.that(HeaderId >= 0, "Invalid (too few) headerId = ", HeaderId);
        return -1;
    }

    public override void execute(Battle battle)
    {
        // The dialog is queued ahead of the pause, so it comes first in the order of commands.
        battle.CommandAdd.addCommandDialog(Type, Face, StringId, HeaderId, Color, Icon, Flags);
        // Type 0 pauses the battle; with 1 or above it runs on behind the dialog.
        if (Type == General)
        {
            battle.CommandAdd.addCommandBattlePause();
        }
    }
}
