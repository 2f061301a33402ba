namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandObjectiveAdd : GAICommand
{
    public override int EntityType => 1141;

    public int Id { get; set; } = 1;
    public int StringId { get; set; }
    public sbyte Type { get; set; }
}
