/*
 * Chooses one of six wall pieces and its rotation from the four neighbouring cells. Each neighbour
 * that FindNeighbor accepts sets one bit of a mask, and the mask is the index into a table of
 * pieces and angles. A wall that occupies or releases its cells has its neighbours count theirs
 * again; they don't pass the call on, so a change reaches no further than the walls beside it.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.components;

/// <summary>Shows the piece of wall that joins the living allied walls beside it, as far as the player knows of them.</summary>
public sealed class WallPrefabSettings : AbstractBuildingComponent, IBuildingErasable, IEntityCellsOccupyable
{
    /// <summary>Top, right, bottom and left: the bits 1, 2, 4 and 8 of a mask.</summary>
    private static readonly Point2i[] Sides = [new(0, 1), new(1, 0), new(0, -1), new(-1, 0)];

    /// <summary>A straight piece, so that pictures of the model look like a wall.</summary>
    private const int MaskOfTemplate = 2 | 8;

    /// <summary>
    /// The index is the mask, so the order of the entries depends on that of Sides. Top and right
    /// give 1 + 2 = 3, a corner turned by 270; top and bottom give 1 + 4 = 5, a straight piece
    /// turned by 90.
    /// </summary>
    private static readonly WallSideInfo[] m_wallSideInfos =
    [
        new(Piece.Post, 0), new(Piece.End, 270), new(Piece.End, 0), new(Piece.Corner, 270),
        new(Piece.End, 90), new(Piece.Straight, 90), new(Piece.Corner, 0), new(Piece.Junction, 0),
        new(Piece.End, 180), new(Piece.Corner, 180), new(Piece.Straight, 0), new(Piece.Junction, 270),
        new(Piece.Corner, 90), new(Piece.Junction, 180), new(Piece.Junction, 90), new(Piece.Cross, 0),
    ];

    [FromTemplate] private Renderer m_mesh0 = null!, m_mesh1 = null!, m_mesh2a = null!, m_mesh2b = null!, m_mesh3 = null!, m_mesh4 = null!;

    private int m_mask = MaskOfTemplate;

    private enum Piece : byte { Post, End, Corner, Straight, Junction, Cross }

    private Renderer ShownPiece => m_wallSideInfos[m_mask].Index switch
    {
        Piece.Post => m_mesh0,
        Piece.End => m_mesh1,
        Piece.Corner => m_mesh2a,
        Piece.Straight => m_mesh2b,
        Piece.Junction => m_mesh3,
        _ => m_mesh4,
    };

    public void ToOccupyCells()
    {
        NotifyNeighbors();
        UpdateMeshes();
    }

    public void ToReleaseCells() => NotifyNeighbors();

    public void DoErase() => SwitchPiece(0);

    private ClientBuilding? FindNeighbor(int side) =>
        ClientBattleContext.Map.TryGetCell(Building.Cell + Sides[side], out var cell) && cell.Building.IsAlive(out var other)
        && other.Prototype.Type == BuildingType.BU_TYPE_WALL && !other.IsDead && BattleEntityUtils.IsAllyEntities(Building, other) ? other : null;

    private void NotifyNeighbors()
    {
        for (var side = 0; side < Sides.Length; side++)
            if (FindNeighbor(side).IsAlive(out var wall))
                wall.EventExecutor.Execute(static (WallPrefabSettings other) => other.UpdateMeshes());
    }

    private void UpdateMeshes()
    {
        var mask = 0;
        for (var side = 0; side < Sides.Length; side++)
            if (FindNeighbor(side) != null)
                mask |= 1 << side;
        // The mask starts as the template's 2 + 8 = 10, so a new wall with neighbours just at left
        // and right keeps the model as it stands.
        if (mask == m_mask)
            return;
        SwitchPiece(mask);
        Building.Angle = m_wallSideInfos[mask].Angle;
        Transform.Rotation = BattleMap3DUtils.RotateAroundOrientation(Building.Orientation, Building.Angle);
        // The ghost comes last, when piece and rotation are already the new ones.
        if (Building.VisibleState == ClientBuildingVisibleState.Fogged)
            Building.UpdateBuildingGhost(false);
    }

    private void SwitchPiece(int mask)
    {
        // ShownPiece follows m_mask, so the old piece must be turned off before the mask changes,
        // or it would stay visible beside the new one.
        ShownPiece.Enabled = false;
        m_mask = mask;
        ShownPiece.Enabled = true;
    }

    private readonly record struct WallSideInfo(Piece Index, short Angle);
}
