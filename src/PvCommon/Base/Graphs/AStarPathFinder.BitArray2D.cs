/*
 * Marks grid cells in a flat bit array, row after row, and shows them read-only through IBitArray.
 * Initialize has to run before each search, as it sets the size and clears old marks; until then
 * the grid is 0 by 0 and reads give false.
 */
using System.Collections;

namespace PvCommon.Graphs;

public sealed partial class AStarPathFinder
{
    public interface IBitArray
    {
        bool this[Position position] { get; }
    }

    /// <summary>One bit for each cell; cells outside the grid stay unset.</summary>
    private sealed class BitArray2D : IBitArray
    {
        private BitArray _bits = new(0);
        private int _width;
        private int _height;

        public bool this[Position position]
        {
            get => Contains(position) && _bits[position.X + position.Y * _width];
            set
            {
                if (Contains(position))
                {
                    _bits[position.X + position.Y * _width] = value;
                }
            }
        }

        public void Initialize(int width, int height)
        {
            (_width, _height) = (width, height);
            // A longer array from an earlier grid is reused, so its length does not tell the
            // grid's size.
            if (_bits.Length < width * height)
            {
                _bits = new BitArray(width * height);
            }
            else
            {
                _bits.SetAll(false);
            }
        }

        /// <summary>
        /// The casts turn negative coordinates into huge ones, so one comparison covers both ends.
        /// Unchecked, an X equal to _width would hit the next row's first cell.
        /// </summary>
        private bool Contains(Position position) =>
            (uint)position.X < (uint)_width && (uint)position.Y < (uint)_height;
    }
}
