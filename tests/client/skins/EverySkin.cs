/*
 * Supplies the three skins as theory data, one row each.
 */
using Skin = Salon.Client.Skins.ModernUiBootstrap.Skin;

namespace Salon.Client.Tests.Skins;

sealed class EverySkin() : TheoryData<Skin>(Skin.Mirel, Skin.Modern, Skin.Classic);
