namespace com.stonecrow.vyr.scenes.battle.gui.actioneffects;

/// <summary>What the marks on the battlefield have in common.</summary>
internal static class GroundActions
{
    /// <summary>Widgets on the ground measure so much for one cell.</summary>
    public const int UnitsPerCell = 100;

    public static ActionPrefabCollection Prefabs => ClientBattleContext.Screen.ActionPrefabCollection;

    /// <summary>From the pool; <see cref="GiveBack"/> ends it.</summary>
    public static T Create<T>(SceneObject prefab, Vector3 position) where T : SceneComponent
    {
        var component = AnimationHelper.CreateAction(prefab, position, true).IsAlive(out var action) ? action.GetComponent<T>() : null;
        SCDebug.AssertIsNotNull(component);
        return component!;
    }

    public static void GiveBack(SceneComponent? action)
    {
        if (action != null)
            ClientBattleContext.PoolController.Destroy(action.SceneObject, false);
    }

    public static IEnumerator AfterClips(ClipPlayer? player, Action then)
    {
        while (player != null && player.IsPlaying())
            yield return null;
        then();
    }

    public static int ToUnits(float cells) => BattleMap3DUtils.WorldSizeToLogicSize(cells);

    /// <summary>Turns the x axis into the direction without tipping what lies flat onto its edge.</summary>
    public static Quaternion Along(Vector3 direction)
    {
        var heading = MathF.Atan2(-direction.Z, direction.X);
        var slope = MathF.Atan2(direction.Y, new Vector2(direction.X, direction.Z).Length());
        return Quaternion.CreateFromAxisAngle(Axis.Up, heading) * Quaternion.CreateFromAxisAngle(Axis.Forward, slope);
    }

    public static void FaceCamera(Transform mark)
    {
        if (ClientBattleContext.Screen != null)
            mark.LookAt(ClientBattleContext.Screen.BattlefieldCamera.CachedTransform.Position, Axis.Up);
    }
}
