/*
 * Hands the scripted widget name and type to battle.CommandAdd when executed, after
 * verifyVariables has had the chance to check that the name is neither null nor empty.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandMarkWidget : GAICommand
{
    public override int EntityType => 1139;

    public sbyte Type { get; set; }
    public string WidgetName { get; set; }

    public override int verifyVariables(Battle battle)
    {
        base.verifyVariables(battle);
        GAICheck.that(!string.IsNullOrEmpty(WidgetName), "Invalid widgetName = ");
        return -1;
    }

    public override void execute(Battle battle) => battle.CommandAdd.addCommandMarkWidget(WidgetName, Type);
}
