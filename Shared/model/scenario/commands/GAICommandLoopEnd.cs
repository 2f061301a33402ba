namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandLoopEnd : GAICommand
{
    public override int EntityType => 1130;
    public override int LoopValue => -1;

    public int Count { get; set; }
}
