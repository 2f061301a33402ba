namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandLoopStart : GAICommand
{
    public override int EntityType => 1131;
    public override int LoopValue => 1;
}
