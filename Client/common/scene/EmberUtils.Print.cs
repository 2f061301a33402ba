/*
 * Turns scene objects into text: a path from the root, a list of names, or an indented tree with
 * the components of each object. The tree is written by recursion into one StringBuilder, where an
 * object and its components come before its children.
 */
using System.Text;

namespace com.stonecrow.ember.utils;

public static partial class EmberUtils
{
    private const int IndentStep = 2;

    /// <summary>
    /// The parent's path is built first, so C below B below the root A gives A/B/C.
    /// </summary>
    public static string GetHierarchy(SceneObject target) =>
        target.Transform.Parent.IsAlive(out var parent) ? GetHierarchy(parent.SceneObject) + "/" + target.Name : target.Name;

    public static string GetHierarchy(SceneComponent component) => GetHierarchy(component.SceneObject) + "/" + component.GetType().Name;

    public static string ToFormattedString(EngineObject?[]? objects) =>
        objects == null ? "null" : "[" + string.Join(", ", objects.Select(item => item.ToEmberObjectNameNullable())) + "]";

    public static string PrintHierarchy(SceneObject root)
    {
        var text = new StringBuilder();
        PrintHierarchy(root, text, 0);
        return text.ToString();
    }

    public static void PrintComponents(SceneObject target, StringBuilder text, int indent)
    {
        PrintComponent(text, indent, target.ActiveSelf, target.Name);
        foreach (var component in target.GetComponents<SceneComponent>())
        {
            var enabled = GetComponentEnabledValue(component);
            // A component without a switch gets four more blanks in place of the box, so its name
            // lines up with the others: at indent 0 it starts after 6 blanks.
            if (enabled == TripleBoolean.None)
                text.Append(' ', indent + IndentStep + "[X] ".Length).AppendLine(component.GetType().Name);
            else
                PrintComponent(text, indent + IndentStep, enabled.ToBool(), component.GetType().Name);
        }
    }

    public static void PrintComponent(StringBuilder text, int indent, bool enabled, string name) =>
        text.Append(' ', indent).Append(enabled ? "[X] " : "[ ] ").AppendLine(name);

    /// <summary>Only a transform can't be switched off.</summary>
    public static TripleBoolean GetComponentEnabledValue(SceneComponent component) =>
        component is Transform ? TripleBoolean.None : component.Enabled.ToTripleBool();

    private static void PrintHierarchy(SceneObject target, StringBuilder text, int indent)
    {
        PrintComponents(target, text, indent);
        // Children get the same step as their parent's components, so both begin in one column.
        foreach (var child in target.Transform)
            PrintHierarchy(child.SceneObject, text, indent + IndentStep);
    }
}
