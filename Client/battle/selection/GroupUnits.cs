namespace com.stonecrow.vyr.scenes.battle;

public class GroupUnits
{
    public int Index => throw Unbuilt.Yet;
    public List<ClientUnit> Units => throw Unbuilt.Yet;
    public bool IsEmpty => throw Unbuilt.Yet;
    public bool IsSelected { get; set; }
    public int Version { get; set; }
}
