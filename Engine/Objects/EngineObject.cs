namespace Engine;

/// <summary>Base of everything that lives in a scene or is loaded for one.</summary>
public abstract class EngineObject
{
    public string Name { get; set; } = "";
}
