namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCameraSet : GAICommand
{
    public override int EntityType => 1109;

    public float Distance { get; set; }
    public int Duration { get; set; }
    public int RotationY { get; set; }
    public bool ShortestRotation { get; set; } = true;
    public int X { get; set; }
    public int Y { get; set; }
}
