/*
 * Submits a WWBattleTypeSwitcher; WorldWarBattleTypeSwitcherAnswer names this message's Type as
 * its RequestType.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarBattleTypeSwitcherRequest : Message
{
    public override int Type => MessageTypes.WORLD_WAR_BATTLE_TYPE_SWITCHER_REQUEST;

    public WWBattleTypeSwitcher Switcher { get; set; }
}
