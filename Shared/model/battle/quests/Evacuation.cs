namespace com.stonecrow.vyr.entities.battle;

/// <summary>A zone that a mission's units have to reach.</summary>
public sealed partial class Evacuation : StoneCrowSerializable
{
    public List<bool> Evacuated { get; set; }
    public int H { get; set; }
    public bool Remove { get; set; }
    public QuestDynamics Units { get; set; }
    public int W { get; set; }
    public int X { get; set; }
    public int Y { get; set; }
}
