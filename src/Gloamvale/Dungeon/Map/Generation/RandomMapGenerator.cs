namespace MapGenerator;

/// <summary>Lays out a floor of walls, rooms and passages.</summary>
public static class RandomMapGenerator
{
    private const int MaxAttempts = 10;
    private const int MostRoomsAllJoined = 4;

    /// <summary>Tries until all wanted rooms fit; the try with the most rooms wins, the later one among equals.</summary>
    public static char[,] GenerateRandomMap(RandomMapParams param, SubtractiveRandom random)
    {
        var whole = new Rectangle(0, param.Scale.Width - 1, 0, param.Scale.Height - 1);
        Map? best = null;
        for (var attempt = 0; attempt < MaxAttempts && best?.GetRoomCount() != param.NumberOfRooms; attempt++)
        {
            var map = new Map(random);
            if (param.NumberOfRooms <= MostRoomsAllJoined)
            {
                map.PassageDisappearanceRate = 0;
            }

            map.Divide(whole, [], param.NumberOfRooms);
            map.GenerateDegaultPassages();
            map.ValidateReachability();
            if (best is null || map.GetRoomCount() >= best.GetRoomCount())
            {
                best = map;
            }
        }

        for (var i = 0; i < param.DiggingRate; i++)
        {
            best!.Dig();
        }

        var grid = new char[param.Scale.Height, param.Scale.Width];
        best!.Fill(grid);
        return grid;
    }
}
