using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleInvite : OutgoingMessage
{
    public override int Type => 2622;

    public PublicProfile Profile { get; set; }
}
