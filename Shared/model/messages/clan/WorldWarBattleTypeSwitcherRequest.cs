using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarBattleTypeSwitcherRequest : Message
{
    public override int Type => 2307;

    public WWBattleTypeSwitcher Switcher { get; set; }
}
