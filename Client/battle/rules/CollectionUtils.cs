/*
 * Collects entity ids into a new array, keeping their order.
 */
namespace com.stonecrow.vyr.scenes.battle.utils;

public static class CollectionUtils
{
    public static int[] GetEntityIdsByEntityList(IEnumerable<IEntity> entities) => [.. entities.Select(entity => entity.Id)];
}
