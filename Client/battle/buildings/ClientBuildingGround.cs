namespace com.stonecrow.vyr.scenes.battle.entities;

public sealed class ClientBuildingGround : ClientEntity, IEntityVisable, IEntityDetectable, IClientEntityOwnable, IClientRenderableCoroutinable
{
    public ClientBattleSide Side => throw Unbuilt.Yet;
    public BuildingType Prototype => throw Unbuilt.Yet;
    public BuildingLevelType PrototypeLevel => throw Unbuilt.Yet;
    public ClientBuilding? Building => throw Unbuilt.Yet;
    public int RequestId => throw Unbuilt.Yet;
    public bool IsDestructed => throw Unbuilt.Yet;
    public bool IsVisible => throw Unbuilt.Yet;
    public bool IsVisibleForUser => throw Unbuilt.Yet;
    public bool IsCameraVisible => throw Unbuilt.Yet;
    public bool IsFogVisible => throw Unbuilt.Yet;
    public bool IsFogHidden => throw Unbuilt.Yet;
    public bool IsFogDetected => throw Unbuilt.Yet;
    public bool IsRendererVisible => throw Unbuilt.Yet;
    public Renderer[] Renderers => throw Unbuilt.Yet;
    public void Initiate(ClientBattleSide side, BuildingType prototype, BuildingLevelType prototypeLevel) => throw Unbuilt.Yet;
    public void Birth(ClientBuildingVisibleState visibleState) => throw Unbuilt.Yet;
    public void SetBuilding(ClientBuilding building) => throw Unbuilt.Yet;
    public void SetRequestId(int requestId) => throw Unbuilt.Yet;
    public void SetFogVisible(ClientBuildingVisibleState visibleState) => throw Unbuilt.Yet;
    public void Free() => throw Unbuilt.Yet;
    public void ForcedReset() => throw Unbuilt.Yet;
}
