using System.Text;

namespace InGame;

/// <summary>A finished floor plan: cells by row and column, rooms by their ids, and the way down.</summary>
public sealed record MapData(char[,] Data, Room[] Rooms, Loc StairsLoc)
{
    public int Rows => Data.GetLength(0);

    public int Cols => Data.GetLength(1);

    public char this[int row, int col] => Data[row, col];

    public override string ToString()
    {
        var text = new StringBuilder();
        for (var row = 0; row < Rows; row++)
        {
            for (var col = 0; col < Cols; col++)
            {
                text.Append(Data[row, col]);
            }

            text.AppendLine();
        }

        return text.ToString();
    }
}
