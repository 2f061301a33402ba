namespace com.stonecrow.vyr.scenes.battle.entities;

// What the unit's owner has put on units of its kind.
public partial class ClientUnit
{
    private SceneObject? m_facade;

    /// <summary>Without those of effects, which visit the unit and take their materials along to others.</summary>
    private Renderer[] m_modelRenderers = [];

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
        Renderers = [.. m_modelRenderers, .. m_facade.GetComponentsInChildren<Renderer>(true)];
    }

    private void TakeOffFacade()
    {
        if (m_facade == null)
            return;
        SceneObject.DestroyNow(m_facade);
        m_facade = null;
        Renderers = m_modelRenderers;
    }
}
