/*
 * Turns templates into scene objects for a battle, along two paths. Effects go through
 * InternalCreateFlashAnimation, which takes them from the pool and puts them below the screen's
 * effects node. Interface marks go through CreateAction, where PlaceAction picks the parent node
 * from the template's layer. The creating methods don't look at the camera or the fog; a caller
 * that cares asks GetBattleCell or IsFogVisible first. Results can be null and have to be checked.
 */
namespace com.stonecrow.vyr.scenes.battle.effects;

/// <summary>Makes the effects and marks of a battle: it picks the template, asks whether it is worth showing, and takes it from the pool.</summary>
public static partial class AnimationHelper
{
    private const string PrefabNotFound = "The prefab is not found";

    /// <summary>
    /// Read from the context at each use, so no reference to an earlier screen is held here.
    /// </summary>
    private static BattleScreen Screen => ClientBattleContext.Screen;

    /// <summary>Null outside the map, and off the screen unless that is ignored.</summary>
    public static ClientBattleCell? GetBattleCell(Vector3 point, bool ignoreCameraInvisibility) =>
        ClientBattleContext.Map is { } map && map.TryGetCell(BattleMap3DUtils.CellUnderPoint(point), out var cell) &&
            (ignoreCameraInvisibility || cell.IsCameraVisible)
            ? cell
            : null;

    /// <summary>
    /// False for a fogged cell, and also when GetBattleCell finds none, since null doesn't match
    /// the pattern.
    /// </summary>
    public static bool IsFogVisible(Vector3 point, bool ignoreCameraInvisibility) =>
        GetBattleCell(point, ignoreCameraInvisibility) is { FoggyState: BattleCellFoggyState.Clear };

    /// <summary>
    /// The muzzle's place is read once; the effect doesn't follow it afterwards.
    /// </summary>
    public static SceneObject? CreateSelfDestroyableAnimation(IEntity entity, Transform muzzle, SceneObject? prefab) =>
        CreateSelfDestroyableAnimation(entity, muzzle.Position, muzzle.Rotation, prefab);

    public static SceneObject? CreateSelfDestroyableAnimation(IEntity entity, Vector3 point, Quaternion rotation, SceneObject? prefab)
    {
        if (!InternalCreateFlashAnimation(entity, point, rotation, prefab).IsAlive(out var effect))
            return null;
        // Starts the countdown of the effect's Lifetime, so the caller needn't end it. The
        // component is demanded because nothing else here would begin that countdown.
        GetSettings<SelfDestroyablePrefabSettings>(entity, effect, "Self destroyable prefab", GetterComponentOption.StrictlyRequired)!.Initiate();
        return effect;
    }

    /// <summary>
    /// Takes the position alone; the muzzle's rotation is dropped and the effect stands unrotated.
    /// </summary>
    public static SceneObject? CreateEffectAnimation(IEntity entity, Transform muzzle, SceneObject? prefab) =>
        CreateEffectAnimation(entity, muzzle.Position, prefab);

    /// <summary>The caller starts it and gives it back.</summary>
    public static SceneObject? CreateEffectAnimation(IEntity entity, Vector3 point, SceneObject? prefab) =>
        InternalCreateFlashAnimation(entity, point, Quaternion.Identity, prefab);

    public static Transform? CreateAction(SceneObject prefab, IClientEntity entity, Transform muzzle, bool poolable)
    {
        var action = CreateAction(prefab, muzzle.Position, poolable);
        // The format's places are template name, entity id and side id. A template "Mark" for unit
        // 17 of side 2 becomes "Mark (unit::s2:17)", and for an entity of another kind "Mark
        // (17)", where the side goes unused.
        var (format, sideId) = entity switch
        {
            ClientUnit unit => ("{0} (unit::s{2}:{1})", unit.Side.Id),
            ClientBuilding building => ("{0} (building::s{2}:{1})", building.Side.Id),
            _ => ("{0} ({1})", 0),
        };
        if (action != null)
            action.SceneObject.SetNumberedName(format, prefab.Name, entity.Id, sideId);
        return action;
    }

    public static Transform? CreateAction(SceneObject prefab, Vector3 point, bool poolable) => CreateAction(prefab, point, Quaternion.Identity, poolable);

    /// <summary>A mark of the interface at a point of the world; its layer says below which node. One that isn't poolable is the caller's to destroy.</summary>
    public static Transform? CreateAction(SceneObject prefab, Vector3 point, Quaternion rotation, bool poolable)
    {
        var location = PlaceAction(prefab, point, rotation);
        // The clone is placed by the location and not by the point, because for the interface
        // layer PlaceAction has moved the place into another space.
        var action = poolable
            ? ClientBattleContext.PoolController.Instantiate(prefab, location)
            : SceneObject.Clone(prefab, location.WorldPosition, rotation, location.Parent);
        if (action == null)
            return null;
        // Both branches end with the template's local scale, whatever scale the instance came
        // with.
        action.Transform.LocalScale = prefab.Transform.LocalScale;
        return action.Transform;
    }

    private static InstantiateLocation PlaceAction(SceneObject prefab, Vector3 point, Quaternion rotation)
    {
        switch (prefab.Layer)
        {
            case LayerManager.LayerActions:
                return new(Screen.ActionsNode, point, rotation);
            case LayerManager.LayerActionsTop:
                return new(Screen.ActionsTopNode, point, rotation);
            case LayerManager.LayerGUI:
                // The point goes from the world to the screen, from there into the interface
                // camera's world, and then into the node's own space, where Z = 0 lays it flat on
                // the node. This is done once, so a later camera move doesn't shift the mark from
                // here.
                var inInterface = Screen.GUI2DCamera.ScreenToWorld(BattleMap3DUtils.WorldPointToScreenPoint(point));
                return new(Screen.ActionsGUINode, Screen.ActionsGUINode.ToLocalPoint(inInterface) with { Z = 0 }, rotation);
            default:
                // An unknown layer is reported, yet the mark is still made, without a parent node.
                SCDebug.ErrorContext($"CreateAction::The layer of the action prefab is invalid (prefabName='{prefab.Name}', layer={prefab.Layer})", prefab);
                return new(null, point, rotation);
        }
    }

    /// <summary>Null also when the template has reached its limit.</summary>
    private static SceneObject? InternalCreateFlashAnimation(IEntity entity, Vector3 point, Quaternion rotation, SceneObject? prefab,
        string kind = "Effect prefab")
    {
        // A missing template is logged, while a null from the pool further down passes silently.
        if (prefab == null)
        {
            SCDebug.Error($"{entity.GetType().Name}::{kind}::{PrefabNotFound} (prototypeId={PrototypeIdOf(entity)}, prefabName='null')");
            return null;
        }
        var effect = ClientBattleContext.PoolController.Instantiate(prefab, new InstantiateLocation(Screen.EffectsNode, point, rotation));
        if (effect != null)
            effect.SetNumberedName("{0} ({1})", prefab.Name, entity.Id);
        return effect;
    }

    /// <summary>
    /// An error is logged with the kind and the prototype, and the settings are returned all the
    /// same, so they may be null after it. Callers that accept a missing component pass
    /// NotNecessarily and test the result.
    /// </summary>
    private static T? GetSettings<T>(IEntity entity, SceneObject effect, string kind, GetterComponentOption option) where T : SceneComponent
    {
        var (settings, error) = EmberUtils.GetComponentOnce<T>(effect, option);
        if (error != null)
            SCDebug.ErrorContext($"{entity.GetType().Name}::{kind}::{error.Message} (prototypeId={PrototypeIdOf(entity)}, gameObjectName='{effect.Name}')",
                effect);
        return settings;
    }

    /// <summary>
    /// For log texts: an entity without a prototype gives the word "null" instead of failing.
    /// </summary>
    private static string PrototypeIdOf(IEntity entity) => entity is IEntityPrototypical { Prototype: { } prototype } ? prototype.Id.ToString() : "null";
}
