/*
 * Keeps two static maps in step, from a model to its entry and from an entry to its models. Join
 * writes both and DestroyModels clears both, so changes should go through them.
 */
namespace com.stonecrow.vyr.scenes.battle.map.gai.ember.editor;

/// <summary>Which models on the map belong to which entries of the script.</summary>
public static class GAIEditorContext
{
    public static Dictionary<SceneObject, SceneObject> SelectionObjectMapping { get; private set; } = [];

    public static Dictionary<SceneObject, List<SceneObject>> SelectionObjectInverseMapping { get; private set; } = [];

    public static GAIBuildingComparer BuildingComparer => field ??= new();

    /// <summary>
    /// Only the maps are emptied; this destroys no models.
    /// </summary>
    public static void Initiate() => (SelectionObjectMapping, SelectionObjectInverseMapping) = ([], []);

    public static void Join(SceneObject model, SceneObject entry)
    {
        SelectionObjectMapping[model] = entry;
        if (!SelectionObjectInverseMapping.TryGetValue(entry, out var models))
            SelectionObjectInverseMapping[entry] = models = [];
        models.Add(model);
    }

    /// <summary>Takes the models of an entry from the map.</summary>
    public static void DestroyModels(SceneObject entry)
    {
        // Taking the list out first makes a second call, or one for an entry without models, do
        // nothing.
        if (!SelectionObjectInverseMapping.Remove(entry, out var models))
            return;
        foreach (var model in models)
        {
            SelectionObjectMapping.Remove(model);
            SceneObject.Destroy(model);
        }
    }
}
