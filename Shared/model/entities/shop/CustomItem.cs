namespace com.stonecrow.vyr.entities;

/// <summary>Something to give that is neither a boost nor a troop, known by its identifier alone.</summary>
public partial class CustomItem : Entity
{
    public const int ID_SKILL_POINT = 1;

    public override int EntityType => EntityTypes.CUSTOM_ITEM;
}
