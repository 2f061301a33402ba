namespace com.stonecrow.vyr.entities.events;

public partial class ActionEventInfo : Entity
{
    public override int EntityType => 94;

    public int Amount { get; set; }
    public DateTime DtFinish { get; set; }
    public DateTime DtStart { get; set; }
    public List<string> Icons { get; set; }
    public string[] Location { get; set; }
}
