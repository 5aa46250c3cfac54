namespace Gloamvale.Content.Sounds.Synthesis;

/// <summary>A room: eight delay lines that feed each other, each loop a little duller and quieter than the last.</summary>
internal sealed class Reverb
{
    private static readonly int[] Lengths = [1687, 1933, 2251, 2557, 2903, 3259, 3659, 4057];
    private static readonly int[] Diffusions = [142, 379, 523];

    private readonly float _seconds;
    private readonly float[][] _lines = [.. Lengths.Select(length => new float[length])];
    private readonly int[] _places = new int[Lengths.Length];
    private readonly float[] _gains;
    private readonly float[] _dulled = new float[Lengths.Length];
    private readonly Diffuser[] _left = [.. Diffusions.Select(length => new Diffuser(length))];
    private readonly Diffuser[] _right = [.. Diffusions.Select(length => new Diffuser(length + 23))];
    private readonly float _damping;
    private Filter _lowCutLeft = new(180), _lowCutRight = new(180);

    /// <param name="seconds">Until the room is silent.</param>
    /// <param name="damping">From 0, tiles, to 1, moss.</param>
    public Reverb(float seconds, float damping = 0.35f)
    {
        _seconds = seconds;
        _damping = damping;
        _gains = [.. Lengths.Select(length => MathF.Pow(10, -3f * length / (seconds * Stereo.Rate)))];
    }

    /// <summary>Adds the room's answer; in a loop, the start already carries the answer to the end.</summary>
    public void Apply(Stereo input, Stereo output, bool loops)
    {
        if (loops)
        {
            for (var i = Math.Max(0, input.Length - Stereo.Samples(_seconds)); i < input.Length; i++)
            {
                Next(input.Left[i], input.Right[i]);
            }
        }

        for (var i = 0; i < input.Length; i++)
        {
            var (left, right) = Next(input.Left[i], input.Right[i]);
            output.Left[i] += left;
            output.Right[i] += right;
        }
    }

    private (float Left, float Right) Next(float left, float right)
    {
        left = _lowCutLeft.High(left);
        right = _lowCutRight.High(right);
        foreach (var diffuser in _left)
        {
            left = diffuser.Next(left);
        }

        foreach (var diffuser in _right)
        {
            right = diffuser.Next(right);
        }

        Span<float> heard = stackalloc float[8];
        for (var i = 0; i < heard.Length; i++)
        {
            _dulled[i] += (1 - _damping) * (_lines[i][_places[i]] - _dulled[i]);
            heard[i] = _dulled[i] * _gains[i];
        }
        var answer = (heard[0] - heard[2] + heard[4] - heard[6], heard[1] - heard[3] + heard[5] - heard[7]);

        // Every line feeds all others with equal strength (a Hadamard matrix), which keeps the sum stable.
        for (var half = 1; half < heard.Length; half *= 2)
        {
            for (var i = 0; i < heard.Length; i++)
            {
                if ((i & half) == 0)
                {
                    (heard[i], heard[i + half]) = (heard[i] + heard[i + half], heard[i] - heard[i + half]);
                }
            }
        }

        for (var i = 0; i < heard.Length; i++)
        {
            _lines[i][_places[i]] = heard[i] * 0.35355339f + (i % 2 == 0 ? left : right) * 0.5f;
            if (++_places[i] == _lines[i].Length)
            {
                _places[i] = 0;
            }
        }
        return answer;
    }

    /// <summary>Smears a click into a soft burst without colouring it.</summary>
    private sealed class Diffuser(int length)
    {
        private readonly float[] _line = new float[length];
        private int _place;

        public float Next(float input)
        {
            var late = _line[_place];
            var sum = input + late * 0.62f;
            _line[_place] = sum;
            if (++_place == _line.Length)
            {
                _place = 0;
            }

            return late - sum * 0.62f;
        }
    }
}
