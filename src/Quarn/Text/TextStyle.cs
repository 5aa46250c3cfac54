namespace Quarn;

/// <summary>What decides, beside the width, where the lines of a text end.</summary>
/// <param name="FontSize">For all that no tag says otherwise about.</param>
/// <param name="IsBold">Likewise.</param>
/// <param name="MostLines">0 for as many as the text needs.</param>
/// <param name="AvoidsStubs">Whether lines end earlier where that reads better: with a sentence or a phrase, and so that a paragraph's last one isn't very short.</param>
internal readonly record struct TextStyle(float FontSize, bool IsBold, int MostLines, bool AvoidsStubs = false);
