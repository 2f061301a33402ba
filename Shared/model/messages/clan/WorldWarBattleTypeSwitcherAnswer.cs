using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarBattleTypeSwitcherAnswer : ConfirmationMessage
{
    public override int Type => 2308;

    public WWBattleTypeSwitcher Switcher { get; set; }
}
