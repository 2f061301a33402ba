namespace Engine;

/// <summary>A method of the game that a template names for a widget. Copies of the tree call their own component.</summary>
internal sealed class TemplateHandler(string attribute, SceneComponent target, string method)
{
    public string Attribute { get; } = attribute;
    public SceneComponent Target { get; } = target;
    public string Method { get; } = method;

    /// <summary>The method may take the node's object, the new value or nothing.</summary>
    public void Call<TValue>(SceneObject node, TValue value)
    {
        if (Target == null)
            return;
        if (Messages.Find<SceneObject>(Target.GetType(), Method) is { } withNode)
            Messages.Run(withNode, Target, node);
        else
            Messages.Call(Target, Method, value);
    }
}
