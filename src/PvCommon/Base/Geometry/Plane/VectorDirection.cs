namespace PvCommon;

/// <summary>The sector that a vector points into, counted with the clock from straight up. An edge belongs to the later one.</summary>
public static class VectorDirection
{
    private const double Tan67Point5 = 2.414213562373095;

    /// <summary>Straight down is the exception: it ends the second quarter.</summary>
    public static int Orthant4(float x, float y) => x >= 0 ? (y > 0 ? 0 : 1) : (y < 0 ? 2 : 3);

    public static int Orthant8(float x, float y) =>
        Orthant4(x, y) switch
        {
            0 => x >= y ? 1 : 0,
            1 => -y >= x ? 3 : 2,
            2 => x <= y ? 5 : 4,
            _ => -x <= y ? 7 : 6,
        };

    public static int Orthant16(float x, float y) =>
        Orthant8(x, y) switch
        {
            0 => x * Tan67Point5 >= y ? 1 : 0,
            1 => y * Tan67Point5 <= x ? 3 : 2,
            2 => -Tan67Point5 * y >= x ? 5 : 4,
            3 => -Tan67Point5 * x >= y ? 7 : 6,
            4 => x * Tan67Point5 <= y ? 9 : 8,
            5 => y * Tan67Point5 >= x ? 11 : 10,
            6 => -Tan67Point5 * y <= x ? 13 : 12,
            _ => -Tan67Point5 * x <= y ? 15 : 14,
        };
}
