/*
 * Carries a rectangle and a Filling value as plain data of a script command with entity type 1333.
 */
namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandTutorialCheckMinedArea : GAICommand
{
    public override int EntityType => 1333;

    public sbyte Filling { get; set; }
    public short H { get; set; }
    public short W { get; set; }
    public short X { get; set; }
    public short Y { get; set; }
}
