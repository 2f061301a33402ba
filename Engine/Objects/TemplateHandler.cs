namespace Engine;

/// <summary>A method of the game that a template names for a widget. Copies of the tree call their own component.</summary>
internal sealed class TemplateHandler(string attribute, SceneComponent target, string method)
{
    public string Attribute { get; } = attribute;
    public SceneComponent Target { get; private set; } = target;
    public string Method { get; } = method;
}
