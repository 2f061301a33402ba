using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishBattleInviteRequest : Message
{
    public override int Type => 2620;

    public PublicProfile Profile { get; set; }
}
