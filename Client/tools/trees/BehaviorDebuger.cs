/*
 * Draws a window for each running tree that is being watched. CreateDebuger hands the component an
 * outline and a tree, the first update pairs their nodes line by line, later updates copy each
 * node's status into its line, and the GUI step draws the lines. The windows share a static list,
 * and a window's place in it decides its column.
 */
namespace com.stonecrow.vyr.tools.trees;

/// <summary>Shows a tree at work: its outline, with a sign before each node for how it ended last.</summary>
public sealed class BehaviorDebuger : SceneComponent
{
    private const int Width = 430, RowHeight = 17, Indent = 12, Margin = 8;
    private const string Stale = "The outline is newer than the tree: ./run trees";

    private static readonly List<BehaviorDebuger> enabled = [];
    /// <summary>
    /// Indexed by a task's status, so that must stay within 0 to 3; a task without a node has 0.
    /// </summary>
    private static readonly string[] Signs = ["·", "+", "-", ">"];

    private readonly List<(int Depth, OutlineTask Task)> rows = [];
    private TreeOutline designerTree = null!;
    private BehaviorTree myTree = null!;
    private Vector2 scrolled;
    private string mistake = "";

    public static void CreateDebuger(TreeOutline asset, BehaviorTree tree, string name)
    {
        // Both trees are set only after AddComponent returns, so the pairing waits for the first
        // update.
        var debuger = new SceneObject("_BehviorDebuger_" + name).AddComponent<BehaviorDebuger>();
        (debuger.designerTree, debuger.myTree) = (asset, tree);
    }

    protected override void OnEnabled() => enabled.Add(this);

    protected override void OnDisabled() => enabled.Remove(this);

    protected override void OnFirstUpdate()
    {
        // After a mismatch the rows paired so far stay, and the message takes the title's place.
        if (!SyncTree(designerTree, designerTree.Root, myTree, myTree.Root, 0))
            mistake = Stale;
    }

    protected override void OnUpdate()
    {
        foreach (var (_, task) in rows)
            task.SyncRunningStatus();
    }

    protected override void OnDebugGui()
    {
        // The second window starts at 8 + 430 = 438; when one closes, those after it move a column
        // left.
        var at = new Rect(Margin + enabled.IndexOf(this) * Width, Margin, Width - Margin, Display.Height - 2 * Margin);
        DebugGui.Box(at, mistake != "" ? mistake : SceneObject.Name);
        var inside = new Rect(at.X + Margin, at.Y + 2 * RowHeight, at.Width - 2 * Margin, at.Height - 3 * RowHeight);
        scrolled = DebugGui.BeginScroll(inside, scrolled, new Rect(0, 0, inside.Width - 2 * Margin, rows.Count * RowHeight));
        foreach (var (index, (depth, task)) in rows.Index())
            DebugGui.Label(new Rect(depth * Indent, index * RowHeight, Width, RowHeight), $"{Signs[task.Status]} {Describe(task)}");
        DebugGui.EndScroll();
    }

    private static string Describe(OutlineTask task) =>
        string.Join(' ', [task.Kind, .. task.Words, .. task.Fields.Select(field => $"{field.Key}={field.Value}")]);

    /// <summary>Pairs each line with its node; a reference goes on in the tree that it names. False when they don't fit.</summary>
    private bool SyncTree(TreeOutline asset, OutlineTask task, BehaviorTree tree, BaseNode node, int depth)
    {
        if (task.Kind != node.GetType().Name)
            return false;
        task.Ref = node;
        rows.Add((depth, task));
        if (node is SubTree reference)
        {
            // The index counts in the tree that holds the reference. Follow reads the file anew,
            // so two references to one outline get separate tasks and don't overwrite each other's
            // Ref.
            var (sub, outline) = (tree.SubTrees[reference.SubTreeIdx], asset.Follow(task));
            return SyncTree(outline, outline.Root, sub, sub.Root, depth + 1);
        }

        // The counts are compared first because Zip stops at the shorter list and would hide a
        // missing or extra child.
        var children = (node as ParentNode)?.Children ?? [];
        return children.Count == task.Children.Count
            && task.Children.Zip(children).All(pair => SyncTree(asset, pair.First, tree, pair.Second, depth + 1));
    }
}
