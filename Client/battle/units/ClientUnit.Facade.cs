namespace com.stonecrow.vyr.scenes.battle.entities;

// What the unit's owner has put on units of its kind.
public partial class ClientUnit
{
    private SceneObject? m_facade;

    /// <summary>It hangs below a part of the model, so that fog hides both; units go over to other sides and come back from the pool for anybody.</summary>
    private void WearFacade()
    {
        TakeOffFacade();
        var kind = EntityUtils.NormalizePrototypeId(Prototype.Id);
        if (ClientBattleContext.DicFacadeMetas.GetValueOrDefault($"{Side.Profile?.Id}")?.Find(one => one.ProtoIds.Contains(kind)) is not { } facade)
            return;
        if (!Transform.Find(facade.SubPaths[facade.ProtoIds.IndexOf(kind)]).IsAlive(out var place))
        {
            SCDebug.Error($"Facade::There is no place for it (facade={facade.id}, unit={Name})", "Facade::There is no place for it");
            return;
        }
        m_facade = LoomTools.AddChild(place.SceneObject, Templates.Find(facade.path));
        m_facade!.Transform.LocalPosition = facade.LocalPosition;
        Renderers = GetComponentsInChildren<Renderer>(true);
    }

    private void TakeOffFacade()
    {
        if (m_facade == null)
            return;
        SceneObject.DestroyNow(m_facade);
        m_facade = null;
        Renderers = GetComponentsInChildren<Renderer>(true);
    }
}
