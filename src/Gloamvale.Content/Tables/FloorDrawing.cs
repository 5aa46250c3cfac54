/*
 * Replaces a row's drawing and legend with grids of numbers, written as text with commas between
 * cells and a line break between rows. Read resolves the legend through Find, then writes map_data
 * and one more grid for each layer that the legend uses. Mistakes are noted without stopping, so a
 * result is returned even for a faulty drawing.
 */
using System.Text.Json;
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Lets authors draw a floor with one letter a cell instead of writing five grids of numbers.</summary>
internal sealed class FloorDrawing(References references, Mistakes mistakes)
{
    private const string Empty = "-1";
    private const char Ground = '.';

    private static readonly Dictionary<char, string> Cells = new() { ['#'] = Empty, [Ground] = "0", ['~'] = "3", ['>'] = "96", ['@'] = "120" };

    /// <summary>What may stand on a floor, with its grid and its number there.</summary>
    private static readonly (Type Table, string Layer, Func<int, int> GetValue)[] Things =
    [
        (typeof(EnemyMaster), "enemy_data", id => id - 1),
        (typeof(ItemMaster), "item_data", id => Enumerable.Range(0, FixedFloorReader.ItemValueCount).FirstOrDefault(value => FixedFloorReader.ToItemId(value) == id, -1)),
        (typeof(TrapMaster), "trap_data", id => id - 100),
        (typeof(TipsMaster), "tips_data", id => id - 4001),
    ];

    /// <summary>The row with its drawing turned into the grids that the game reads.</summary>
    public Node Read(Node row)
    {
        if (row["drawing"] is not { } drawing)
        {
            return row;
        }

        // Letters must differ, as ToDictionary throws on a repeated key.
        var legend = (row["legend"]?.Members ?? []).ToDictionary(entry => entry.Key, entry => Find(entry.Key, entry.Value));
        var lines = drawing.Items;
        if (lines.Exists(line => line.Text.Length != lines[0].Text.Length))
        {
            mistakes.Add(drawing.Place, "drawing", "all lines must be equally long");
        }

        // The given row stays as it is; the grids go into a new node beside its other members.
        var read = new Node(row.Place, row.Type, row.Text);
        read.Members.AddRange(row.Members.Where(member => member.Key is not ("drawing" or "legend")));
        // A letter of the legend has no cell of its own, so its thing stands on ground. If 'a' is
        // the enemy with id 5, "#a." gives "-1,0,0" here and "-1,4,-1" in enemy_data.
        Add("map_data", letter => Cells.GetValueOrDefault(letter, Cells[Ground]));
        foreach (var layer in Things.Select(thing => thing.Layer).Where(layer => legend.Values.Any(thing => thing.Layer == layer)))
        {
            Add(layer, letter => legend.TryGetValue($"{letter}", out var thing) && thing.Layer == layer ? $"{thing.Value}" : Empty);
        }

        return read;

        void Add(string layer, Func<char, string> write)
        {
            foreach (var line in lines)
            {
                // Distinct names an unknown letter once for a line, not once for each cell.
                foreach (var letter in line.Text.Where(letter => !Cells.ContainsKey(letter) && !legend.ContainsKey($"{letter}")).Distinct())
                {
                    mistakes.Add(line.Place, "drawing", $"the legend doesn't explain '{letter}'");
                }
            }

            // The grid takes the drawing's place, so whatever is reported about it later points to
            // what the author wrote.
            read.Members.Add((layer, new Node(drawing.Place, JsonTokenType.String, string.Join('\n', lines.Select(line => string.Join(',', line.Text.Select(write)))))));
        }
    }

    private (string Layer, int Value) Find(string letter, Node name)
    {
        foreach (var (table, layer, getValue) in Things)
        {
            foreach (var id in references.Find(table, name.Text))
            {
                // A negative number means that this id can't be drawn, so the search goes on: trap
                // 100 gives 0 and fits, 99 gives -1. When a name fits several tables, the order of
                // Things decides.
                if (getValue(id) is >= 0 and var value)
                {
                    return (layer, value);
                }
            }
        }

        mistakes.Add(name.Place, $"legend.{letter}", $"no monster, item, trap or tip that can be drawn is called '{name.Text}'");
        // The empty layer matches no grid, yet the letter stays in the legend and is not reported
        // again as unexplained.
        return ("", 0);
    }
}
