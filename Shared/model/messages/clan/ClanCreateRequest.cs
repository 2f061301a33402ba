using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCreateRequest : Message
{
    public override int Type => 2000;

    public string Announcement { get; set; }
    public int ApplyLevel { get; set; }
    public int ApplyStage { get; set; }
    public int ApplySwitch { get; set; }
    public ClanEmblem Emblem { get; set; }
    public int IconId { get; set; }
    public string Name { get; set; }
}
