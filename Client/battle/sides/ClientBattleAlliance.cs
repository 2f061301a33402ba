/*
 * Holds the sides of one alliance and carries its fog into the shared map. FogUpdate lets a
 * CellsFoggyStateUpdater write the new states into the cells, and the two flags it gathers on the
 * way decide which fog renderers run. Disposing empties the list of sides but leaves the sides
 * themselves undisposed.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>Sides that fight together and share what they see.</summary>
public sealed class ClientBattleAlliance : IEntity, IDisposable
{
    public int Id { get; set; }

    public BattleAlliance BattleAlliance { get; private set; } = null!;

    public List<ClientBattleSide> Sides { get; set; } = [];

    public void Initiate(BattleAlliance alliance) => BattleAlliance = alliance;

    /// <summary>Writes the fog into the map's cells and has those of its pictures redrawn that show a change.</summary>
    public void FogUpdate(BattleCellFoggyState[,] fog)
    {
        // The updater is a struct that gathers its flags in place, so Update and both checks must
        // use this one variable; a copy would keep its flags false.
        var updater = new CellsFoggyStateUpdater(ClientBattleContext.Map.Cells);
        updater.Update(fog);
        if (updater.HasChangeForBattlefield)
            ClientBattleContext.Screen.FogRenderer.FogUpdate();
        if (updater.HasChangeForMinimap)
            ClientBattleContext.Screen.MinimapFogRenderer.FogUpdate();
    }

    public void Dispose() => Sides.Clear();

    public override string ToString() => $"ClientBattleAlliance{{id={Id}}}";

    internal struct CellsFoggyStateUpdater(ClientBattleCell[,] cells)
    {
        public bool HasChangeForBattlefield { get; private set; }

        public bool HasChangeForMinimap { get; private set; }

        public void Update(BattleCellFoggyState[,] fog)
        {
            // The bounds come from the cells, so the fog must be at least as large and indexed row
            // first.
            for (var y = 0; y < cells.GetLength(0); y++)
                for (var x = 0; x < cells.GetLength(1); x++)
                    if (cells[y, x].SetFoggyState(fog[y, x]))
                        OnCellChanged(x, y);
        }

        /// <summary>The fog's edge in a cell depends on its eight neighbours.</summary>
        private void OnCellChanged(int cellX, int cellY)
        {
            HasChangeForMinimap = true;
            for (var y = Math.Max(cellY - 1, 0); y <= Math.Min(cellY + 1, cells.GetLength(0) - 1); y++)
                for (var x = Math.Max(cellX - 1, 0); x <= Math.Min(cellX + 1, cells.GetLength(1) - 1); x++)
                {
                    // Neighbours off camera turn stale too, but only a visible one asks for a
                    // battlefield redraw. A change at (0, 0) touches x 0..1 and y 0..1.
                    cells[y, x].FoggyIndice = ClientBattleCell.StaleFoggyIndice;
                    HasChangeForBattlefield |= cells[y, x].IsCameraVisible;
                }
        }
    }
}
