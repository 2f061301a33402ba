/*
 * Describes a skill that points can be put into, with its name, icon and point values; the
 * constants number nine skills from 1 to 9.
 */
namespace com.stonecrow.vyr.entities;

public partial class SkillPointType : Entity
{
    public const int ID_INF_ATTACK = 1;
    public const int ID_VEH_ATTACK = 2;
    public const int ID_WATER_ATTACK = 3;
    public const int ID_AIR_ATTACK = 4;
    public const int ID_BUILDINGS = 5;
    public const int ID_CP = 6;
    public const int ID_RES_INIT = 7;
    public const int ID_RES_INCOME = 8;
    public const int ID_CONSTR = 9;

    public override int EntityType => EntityTypes.SKILL_POINT_TYPE;

    public string Name { get; set; }
    public string Icon { get; set; }
    /// <summary>
    /// An sbyte, so the maximum cannot exceed 127.
    /// </summary>
    public sbyte PointMax { get; set; }
    public sbyte PointVal { get; set; }
}
